export * from './AchievementDetailsRoute'
