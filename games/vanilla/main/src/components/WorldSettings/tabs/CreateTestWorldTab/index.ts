export * from './CreateTestWorldTab'
export * from './useSetTestSettingsAndCreateWorld'
