export * from './RouteInstantTransition'
