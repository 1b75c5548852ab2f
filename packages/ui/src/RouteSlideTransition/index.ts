export * from './RouteSlideTransition'
