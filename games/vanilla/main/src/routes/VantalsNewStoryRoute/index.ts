export * from './VantalsNewStoryRoute'
