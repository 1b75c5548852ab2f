export * from './AllWorldsTab'
