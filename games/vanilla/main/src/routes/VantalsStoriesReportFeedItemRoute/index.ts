export * from './VantalsStoriesReportFeedItemRoute'
