export * from './GridList'
