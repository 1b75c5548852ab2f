export * from './ListHeader'
