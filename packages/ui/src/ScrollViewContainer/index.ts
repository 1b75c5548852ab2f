export * from './Lines'
export * from './ScrollViewContainer'
export * from './rows'
