export * from './buildSettings'
export * from './gameVersion'
export * from './localization'
