export * from './SectionList'
export type * from './types'
