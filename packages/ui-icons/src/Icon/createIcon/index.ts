export * from './createIcon'
