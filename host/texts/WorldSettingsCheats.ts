/**
 * Words the cheats section: its introduction, the rules that cheats unlock, the three choices for
 * day and night, and the random tick speed. The schools edition has its own heading and two
 * numbered descriptions, because commands are always on there. Tick speed is described as 0 to
 * 4096 with 1 as the value to return to: "abc" is answered with 1, and 5000 with 4096. These
 * numbers are fixed in the text, 1 in the reset hint and the invalid-value message, 4096 in the
 * description and the range message, so each pair must be changed together.
 */
export default {
  'hbui.CreateNewWorld.cheats.title': 'Cheats',
  'hbui.CreateNewWorld.cheats.description':
    'Commands and the rules below can change how this world is played.',
  'hbui.CreateNewWorld.cheats.settingsTitle': 'Rules',
  'hbui.CreateNewWorld.cheats.settingsTitle.tuvi': 'Rules for your class',
  'hbui.CreateNewWorld.cheats.settingsDescription.1':
    'Commands are always on in the schools edition.',
  'hbui.CreateNewWorld.cheats.settingsDescription.2':
    'These rules can be changed during the lesson, too.',
  'hbui.CreateNewWorld.cheats.narrationComponentTypeSectionHeader': 'Section',
  'hbui.CreateNewWorld.cheats.settingDisabledHint': 'Switch on cheats to change this',

  'hbui.CreateNewWorld.cheats.daylightCycleTitle': 'Day and night',
  'hbui.CreateNewWorld.cheats.daylightCycleNormalLabel': 'Normal',
  'hbui.CreateNewWorld.cheats.daylightCycleNormalDescription': 'Night follows day.',
  'hbui.CreateNewWorld.cheats.daylightCycleAlwaysDayLabel': 'Always day',
  'hbui.CreateNewWorld.cheats.daylightCycleAlwaysDayDescription': 'The sun never sets.',
  'hbui.CreateNewWorld.cheats.daylightCycleLockTimeLabel': 'Stopped',
  'hbui.CreateNewWorld.cheats.daylightCycleLockTimeDescription':
    'It stays as late as it is in the world now.',

  'hbui.CreateNewWorld.cheats.inventoryTitle': 'Keep inventory',
  'hbui.CreateNewWorld.cheats.inventoryDescription': 'Players who die keep what they carry.',
  'hbui.CreateNewWorld.cheats.mobSpawningTitle': 'Creatures appear',
  'hbui.CreateNewWorld.cheats.mobSpawningDescription': 'Animals and monsters come by themselves.',
  'hbui.CreateNewWorld.cheats.mobGriefingTitle': 'Creatures change blocks',
  'hbui.CreateNewWorld.cheats.mobGriefingDescription':
    'They may break, take or trample what stands in the world.',
  'hbui.CreateNewWorld.cheats.entitiesDropLootTitle': 'Things drop loot',
  'hbui.CreateNewWorld.cheats.entitiesDropLootDescription':
    'Carts, frames and boats can be picked up again when they break.',
  'hbui.CreateNewWorld.cheats.weatherTitle': 'Weather',
  'hbui.CreateNewWorld.cheats.weatherDescription': 'Rain, snow and storms come and go.',
  'hbui.CreateNewWorld.cheats.commandBlocksTitle': 'Command blocks',
  'hbui.CreateNewWorld.cheats.commandBlocksDescription': 'Blocks that run commands do so.',
  'hbui.CreateNewWorld.cheats.tuvioTitle': 'Schools edition',
  'hbui.CreateNewWorld.cheats.tuvioDescription':
    'Adds the chemistry and the helpers of the schools edition.',

  'hbui.CreateNewWorld.cheats.tickSpeedLabel': 'Random tick speed',
  'hbui.CreateNewWorld.cheats.tickSpeedDescription':
    'How fast plants grow and leaves fall, from 0 to 4096.',
  'hbui.CreateNewWorld.cheats.tickSpeedReset': 'Reset',
  'hbui.CreateNewWorld.cheats.narrationTickSpeedButtonNarrationHint':
    'Sets the random tick speed to 1',
  'hbui.CreateNewWorld.cheats.narration.tickSpeedInvalidValue':
    'That is not a whole number. The random tick speed is 1 again',
  'hbui.CreateNewWorld.cheats.narration.tickSpeedNotWithinRange':
    'That is too fast. The random tick speed is now 4096',
}
