export * from './AchievementsRoute'
