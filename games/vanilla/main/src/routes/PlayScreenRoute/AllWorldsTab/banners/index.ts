export * from './AllWorldsBanners'
