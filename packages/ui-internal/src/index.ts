export * from './BaseTextField'
