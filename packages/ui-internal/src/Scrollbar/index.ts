export * from './Scrollbar'
export * from './useHasScrollbar'
