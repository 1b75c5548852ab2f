export * from './NotLoggedInWarning'
