/**
 * Supplies the short English labels for the state and the points of an achievement.
 */
export default {
  'hbui.AchievementDetails.locked': 'Locked',
  'hbui.AchievementDetails.completed': 'Completed',
  'hbui.AchievementDetails.plimbit': 'Points',
  'hbui.AchievementDetails.anotherPlatform': 'Completed elsewhere',
  'hbui.AchievementDetails.yes': 'Yes',
}
