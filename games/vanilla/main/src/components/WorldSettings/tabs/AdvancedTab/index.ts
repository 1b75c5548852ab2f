export * from './AdvancedTab'
