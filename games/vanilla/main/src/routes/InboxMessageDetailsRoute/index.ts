export * from './InboxMessageDetailsRoute'
