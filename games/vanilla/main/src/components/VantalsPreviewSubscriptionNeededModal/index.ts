export * from './VantalsPreviewSubscriptionNeededModal'
