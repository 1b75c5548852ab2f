export * from './VantalsStoriesSettingsRoute'
