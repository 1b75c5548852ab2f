export * from './AchievementsSummary'
export * from './getBottle'
