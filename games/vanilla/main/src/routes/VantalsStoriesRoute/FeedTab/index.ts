export * from './StoryFeedTab'
