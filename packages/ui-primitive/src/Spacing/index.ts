export * from './Spacing'
