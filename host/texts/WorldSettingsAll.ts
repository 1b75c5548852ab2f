/**
 * Gives narration endings that tell what a setting does beyond its own value: whether achievements
 * can still be earned, whether the settings below it can be changed, or that the world's template
 * locks it.
 */
export default {
  'hbui.CreateNewWorld.all.narrationSuffixDisablesAchievements':
    'Players can no longer earn achievements in this world',
  'hbui.CreateNewWorld.all.narrationSuffixEnablesAchievements':
    'Players can earn achievements in this world',
  'hbui.CreateNewWorld.all.narrationSuffixSettingsAvailable': 'The settings below can be changed',
  'hbui.CreateNewWorld.all.narrationSuffixTemplateLocked': 'Locked by the template of this world',
}
