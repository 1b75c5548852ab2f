/**
 * Words a row in the list of achievements, mostly for the reader. The placeholder `%1` stands for
 * a bare number, as the unit is in the text: 40 becomes “40 per cent”.
 */
export default {
  'hbui.AchievementListItem.view': 'View',
  'hbui.AchievementListItem.siblingNarration': '%1 of %2',
  'hbui.AchievementListItem.percentageNarration': '%1 per cent',
  'hbui.AchievementListItem.plimbitNarration': '%1 points',
  'hbui.AchievementListItem.rewardLockedNarration': 'Reward locked',
  'hbui.AchievementListItem.rewardUnlockedNarration': 'Reward unlocked',
}
