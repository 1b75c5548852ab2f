export * from './optionModals'
export * from './StoryEntry'
export * from './VantalsStoriesOptionsModal'
export * from './VantalsStoriesReportResultModal'
