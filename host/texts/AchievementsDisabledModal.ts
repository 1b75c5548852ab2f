/**
 * Explains in English why a world gives no achievements. Both messages end in a colon, as they
 * lead into the settings concerned. The keys say `AchievementDisabledModal`, without the “s” of
 * the file's name.
 */
export default {
  'hbui.AchievementDisabledModal.title': 'No achievements in this world',
  'hbui.AchievementDisabledModal.oneSettingMessage': 'One setting makes the world too easy:',
  'hbui.AchievementDisabledModal.multipleSettingsMessage': 'Some settings make the world too easy:',
  'hbui.AchievementDisabledModal.goBackButtonText': 'Back to the settings',
  'hbui.AchievementDisabledModal.closeInputLegend': 'Close',
}
