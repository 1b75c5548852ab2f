export * from './AchievementsDisabledModal'
