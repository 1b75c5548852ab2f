/**
 * Names the screen for a world's settings and gives the reasons why achievements are off. The
 * heading differs for a new world, a new project and an existing world. The reasons are bare
 * clauses without a full stop, so several can stand together in one list.
 */
export default {
  'hbui.CreateNewWorld.title': 'Create New World',
  'hbui.CreateNewWorld.editor.title': 'Create New Project',
  'hbui.CreateNewWorld.editTitle': 'World Settings',
  'hbui.CreateNewWorld.tabContainerNarrationSuffix': 'World settings',

  'hbui.CreateNewWorld.achievementsDisabledMessages.creativeMode': 'The game mode is Creative',
  'hbui.CreateNewWorld.achievementsDisabledMessages.flatWorld': 'The world is flat',
  'hbui.CreateNewWorld.achievementsDisabledMessages.cheatsEnabled': 'Cheats are on',
  'hbui.CreateNewWorld.achievementsDisabledMessages.operator': 'Players who join are operators',
  'hbui.CreateNewWorld.achievementsDisabledMessages.experiments': 'An experiment is on',
  'hbui.CreateNewWorld.achievementsDisabledMessages.behaviorPacks': 'A behaviour pack is active',
}
