export * from './Border'
