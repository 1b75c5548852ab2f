export * from './SectionListVirtualized'
export type * from './entries'
