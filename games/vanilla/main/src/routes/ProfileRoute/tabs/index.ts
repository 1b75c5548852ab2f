export * from './LinkedPlatformProfileItem'
export * from './NarrowPlayerCard'
export * from './OverviewTab'
export * from './StatsTab'
