/**
 * Maps localization keys to the English words of the general world settings: name, game mode,
 * difficulty, hardcore, file management and the notices around them. A page gives a namespace and
 * a key that starts with a dot, and the two are joined behind hbui, so CreateNewWorld.general and
 * .gameModeTitle lead to 'Game mode'. A key renamed here therefore has to be renamed in the page
 * too, and it may not occur in a second file of this folder. The name field has a second title and
 * placeholder under editor, for projects. In fileDetails, %1 stands for the size and %2 for the
 * last save, so a rewording has to keep both.
 */
export default {
  'hbui.CreateNewWorld.general.worldNamePlaceholder': 'My World',
  'hbui.CreateNewWorld.general.hardcoreModeTitle': 'Hardcore',

  'hbui.CreateNewWorld.general.gameModeSurvivalLabel': 'Survival',
  'hbui.CreateNewWorld.general.gameModeCreativeLabel': 'Creative',
  'hbui.CreateNewWorld.general.gameModeAdventureLabel': 'Adventure',
  'hbui.CreateNewWorld.general.gameModeUnknownLabel': 'Unknown',

  'hbui.CreateNewWorld.general.difficultyPeacefulLabel': 'Peaceful',
  'hbui.CreateNewWorld.general.difficultyEasyLabel': 'Easy',
  'hbui.CreateNewWorld.general.difficultyNormalLabel': 'Normal',
  'hbui.CreateNewWorld.general.difficultyHardLabel': 'Hard',

  'hbui.CreateNewWorld.general.worldNameTitle': 'World name',
  'hbui.CreateNewWorld.general.editor.worldNameTitle': 'Project name',
  'hbui.CreateNewWorld.general.editor.worldNamePlaceholder': 'My Project',
  'hbui.CreateNewWorld.general.projectHeader': 'Project',
  'hbui.CreateNewWorld.general.exportSettingsHeader': 'Settings for players',
  'hbui.CreateNewWorld.general.exportSettingsDescription':
    'They count once the project is exported and played as a world.',

  'hbui.CreateNewWorld.general.gameModeTitle': 'Game mode',
  'hbui.CreateNewWorld.general.gameModeSurvivalDescription':
    'Gather, build and stay alive with what you find.',
  'hbui.CreateNewWorld.general.gameModeCreativeDescription':
    'Build whatever you like, with every block at hand. You can fly, and nothing hurts you.',
  'hbui.CreateNewWorld.general.gameModeAdventureDescription':
    'For worlds with a story: blocks stay as their maker has placed them.',
  'hbui.CreateNewWorld.general.gameModeAdventureTemplateDescription':
    'Play this template the way its maker had in mind.',

  'hbui.CreateNewWorld.general.difficultyTitle': 'Difficulty',
  'hbui.CreateNewWorld.general.difficultyPeacefulDescription':
    'No monsters, no hunger. You recover by yourself.',
  'hbui.CreateNewWorld.general.difficultyEasyDescription':
    'Monsters come at night, and do little harm. Hunger never kills you.',
  'hbui.CreateNewWorld.general.difficultyNormalDescription':
    'Monsters do harm, and hunger takes most of your health.',
  'hbui.CreateNewWorld.general.difficultyHardDescription':
    'Monsters do great harm, and who does not eat dies.',

  'hbui.CreateNewWorld.general.hardcoreModeDescription':
    'One life in a hard world, without cheats. Once the world is created, this stays as it is.',

  'hbui.CreateNewWorld.general.makeInfiniteHeader': 'This world has an end',
  'hbui.CreateNewWorld.general.makeInfiniteButton': 'Make it infinite',
  'hbui.CreateNewWorld.general.makeInfiniteDescription':
    'New land grows around what you have built. This can’t be taken back.',

  'hbui.CreateNewWorld.general.fileManagementTitle': 'Manage this world',
  'hbui.CreateNewWorld.general.fileManagement.narrationComponentTypeSectionHeader': 'Section',
  'hbui.CreateNewWorld.general.fileManagementDuplicateWorldLabel': 'Copy world',
  'hbui.CreateNewWorld.general.fileManagementDeleteWorldLabel': 'Delete world',
  'hbui.CreateNewWorld.general.fileManagementExportWorldLabel': 'Export world',
  'hbui.CreateNewWorld.general.fileDetails': 'Size: %1. Last saved: %2',

  'hbui.CreateNewWorld.general.designPreviewTitle': 'These settings have a new design',
  'hbui.CreateNewWorld.general.designPreviewDescription':
    'Tell us what you think of it, or go back to the old one for now.',
  'hbui.CreateNewWorld.general.designPreviewInputLegend': 'Select',
  'hbui.CreateNewWorld.general.feedbackButton': 'Give feedback',
  'hbui.CreateNewWorld.general.optOutButton': 'Old design',

  'hbui.CreateNewWorld.general.multiplayerPermissionBanner.text':
    'Your account’s settings do not let you play with others.',
  'hbui.CreateNewWorld.general.multiplayerPermissionBanner.textParental':
    'A parent has to allow you to play with others.',
  'hbui.CreateNewWorld.general.multiplayerPermissionBanner.link': 'How to change that',
}
