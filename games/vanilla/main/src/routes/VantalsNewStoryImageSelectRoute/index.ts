export * from './VantalsNewStoryImageSelectRoute'
