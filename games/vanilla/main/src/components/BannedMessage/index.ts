export * from './BannedMessage'
