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
}
