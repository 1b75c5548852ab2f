export * from './TagWrapper'
