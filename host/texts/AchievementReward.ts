/**
 * Labels the reward of an achievement in English, with spoken texts for both of its states.
 */
export default {
  'hbui.AchievementReward.reward': 'Reward',
  'hbui.AchievementReward.viewReward': 'View reward',
  'hbui.AchievementReward.narration.rewardUnlocked': 'Reward unlocked',
  'hbui.AchievementReward.narration.rewardLocked': 'Reward locked',
}
