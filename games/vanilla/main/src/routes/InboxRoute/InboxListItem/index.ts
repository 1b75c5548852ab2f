export * from './InboxListItem'
