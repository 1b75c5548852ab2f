export * from './AchievementDetails'
