export * from './VantalsStoryEntryRoute'
