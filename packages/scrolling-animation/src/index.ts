export * from './createScrollingManager'
export * from './ease'
