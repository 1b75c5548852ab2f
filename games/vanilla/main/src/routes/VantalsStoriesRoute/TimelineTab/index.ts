export * from './TimelineTab'
