export * from './Column'
export { DEFAULT_MAX_WIDTH, maxWidthContext } from './contexts'
export * from './Grid'
export * from './Row'
