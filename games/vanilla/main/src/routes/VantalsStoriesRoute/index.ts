export * from './VantalsStoriesRoute'
