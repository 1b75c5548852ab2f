export * from './InboxRoute'
