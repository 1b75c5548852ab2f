export * from './AchievementReward'
