export * from './MenuAndDetails'
