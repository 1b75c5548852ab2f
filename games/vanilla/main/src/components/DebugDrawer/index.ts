export * from './DebugDrawer'
