export * from './SideStoryPostContainer'
