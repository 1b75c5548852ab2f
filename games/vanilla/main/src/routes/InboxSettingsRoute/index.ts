export * from './InboxSettingsRoute'
