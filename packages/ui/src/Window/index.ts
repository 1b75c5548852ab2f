export * from './Window'
