export * from './HardcoreModeMessageTab'
export * from './useAchievementsDisabledMessages'
