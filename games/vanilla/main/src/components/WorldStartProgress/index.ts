export * from './WorldStartProgress'
