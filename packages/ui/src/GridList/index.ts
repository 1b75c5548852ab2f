export * from './GridList'
export type * from './types'
