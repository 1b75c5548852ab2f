export * from './markers'
export * from './RenderTrackingProvider'
export * from './routeActive'
