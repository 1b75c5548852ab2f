export * from './CheatsTab'
