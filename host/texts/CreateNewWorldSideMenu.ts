/**
 * Labels the side menu of the world screen: its main buttons, their spoken hints and its tabs.
 * Creating and playing have separate strings, each with a counterpart for a hosted server. In both
 * spoken hints the order of the values is fixed: game mode for %1, difficulty for %2, name for %3.
 * With Creative, Easy and Home the first one reads "Creates a world. Game mode: Creative.
 * Difficulty: Easy. Name: Home".
 */
export default {
  'hbui.CreateNewWorldSideMenu.create': 'Create',
  'hbui.CreateNewWorldSideMenu.createOnVantal': 'Create on a hosted server',
  'hbui.CreateNewWorldSideMenu.play': 'Play',
  'hbui.CreateNewWorldSideMenu.playOnVantal': 'Play on a hosted server',
  'hbui.CreateNewWorldSideMenu.playOnVantalSecondVariant': 'Move to a hosted server',
  'hbui.CreateNewWorldSideMenu.narrationCreateButtonHint':
    'Creates a world. Game mode: %1. Difficulty: %2. Name: %3',
  'hbui.CreateNewWorldSideMenu.narrationPlayButtonHint':
    'Opens the world. Game mode: %1. Difficulty: %2. Name: %3',
  'hbui.CreateNewWorldSideMenu.inputLegendSelect': 'Select',

  'hbui.CreateNewWorldSideMenu.generalTabLabel': 'General',
  'hbui.CreateNewWorldSideMenu.advancedTabLabel': 'Advanced',
  'hbui.CreateNewWorldSideMenu.multiplayerTabLabel': 'Multiplayer',
  'hbui.CreateNewWorldSideMenu.scriptingCodingTabLabel': 'Coding',
  'hbui.CreateNewWorldSideMenu.cheatsTabLabel': 'Cheats',
  'hbui.CreateNewWorldSideMenu.resourcePacksTabLabel': 'Resource Packs',
  'hbui.CreateNewWorldSideMenu.behaviorPacksTabLabel': 'Behaviour Packs',
  'hbui.CreateNewWorldSideMenu.experimentalFeaturesTabLabel': 'Experiments',
  'hbui.CreateNewWorldSideMenu.debugTabLabel': 'Debug',
}
