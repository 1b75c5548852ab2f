export * from './TransitionPrimitive'
