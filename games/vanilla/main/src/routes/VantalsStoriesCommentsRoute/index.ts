export * from './VantalsStoriesCommentsRoute'
