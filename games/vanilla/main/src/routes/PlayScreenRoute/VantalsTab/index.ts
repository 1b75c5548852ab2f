export * from './VantalsTab'
