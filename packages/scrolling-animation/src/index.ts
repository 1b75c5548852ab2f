export * from './createScrollingManager'
