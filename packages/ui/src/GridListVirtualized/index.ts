export * from './GridListVirtualized'
export type { GridListVirtualizedCell } from './Column'
