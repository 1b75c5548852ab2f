export * from './ScrollViewContainer'
