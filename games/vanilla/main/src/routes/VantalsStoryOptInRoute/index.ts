export * from './VantalsStoryOptInRoute'
