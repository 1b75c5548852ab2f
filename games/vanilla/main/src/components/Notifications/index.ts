export * from './HardcoreModeMessageTab'
export * from './Notifications'
export * from './useAchievementsDisabledMessages'
