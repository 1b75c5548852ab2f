export * from './RouteDialogTransition'
