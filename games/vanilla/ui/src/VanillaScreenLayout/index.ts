export { MockDebugDrawer } from './drawers'
export * from './VanillaScreenLayout'
