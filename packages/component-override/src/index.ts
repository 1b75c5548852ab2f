export * from './overridable'
