export * from './OnlinePlayWarningTransientRoute'
