export * from './AllWorldsBanners'
export * from './formatBytes'
