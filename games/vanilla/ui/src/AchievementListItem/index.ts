export * from './AchievementListItem'
export * from './getAchievementProgress'
