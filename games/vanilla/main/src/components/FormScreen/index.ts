export * from './FormScreen'
