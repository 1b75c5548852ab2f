export * from './TabWrapper'
