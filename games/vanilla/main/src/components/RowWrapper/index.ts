export * from './RowWrapper'
