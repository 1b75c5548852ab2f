export * from './Lines'
export * from './ScrollViewContainer'
