export * from './VantalsEmptyMessage'
