export default {
  'hbui.AchievementDetails.locked': 'Locked',
  'hbui.AchievementDetails.completed': 'Completed',
  'hbui.AchievementDetails.plimbit': 'Points',
  'hbui.AchievementDetails.anotherPlatform': 'Completed on another platform',
  'hbui.AchievementDetails.yes': 'Yes',
}
