/**
 * Words the advanced settings for creating a world: ground, seed, game rules, respawn radius and
 * simulation distance. Limits are written into the sentences as plain text. The radius runs from 0
 * to 128 with 10 to fall back on, so the messages answer "abc" with 10 and 300 with 128; a changed
 * limit has to be carried into the description, the placeholder and both narrations. For
 * simulation distance the order of arguments matters: the option takes chunks as %1, but the
 * descriptions take blocks as %1 and chunks as %2. With chunks 16 blocks wide, 4 chunks read as
 * "64 blocks (4 chunks)".
 */
export default {
  'hbui.CreateNewWorld.advanced.projectHeader': 'Project',
  'hbui.CreateNewWorld.advanced.projectDescription': 'The ground that you build on in the editor.',
  'hbui.CreateNewWorld.advanced.exportSettingsHeader': 'Settings for players',
  'hbui.CreateNewWorld.advanced.exportSettingsDescription':
    'They count once the project is exported and played as a world.',

  'hbui.CreateNewWorld.advanced.generatorTypeLabel': 'Ground',
  'hbui.CreateNewWorld.advanced.vanillaWorldGeneratorLabel': 'Landscape',
  'hbui.CreateNewWorld.advanced.vanillaWorldGeneratorDescription':
    'Hills, rivers and forests, as in every world.',
  'hbui.CreateNewWorld.advanced.flatWorldGeneratorLabel': 'Flat',
  'hbui.CreateNewWorld.advanced.flatWorldGeneratorDescription': 'Grass as far as you can see.',
  'hbui.CreateNewWorld.advanced.voidWorldGeneratorLabel': 'Empty',
  'hbui.CreateNewWorld.advanced.voidWorldGeneratorDescription':
    'Nothing at all but what you place.',

  'hbui.CreateNewWorld.advanced.worldSeedLabel': 'Seed',
  'hbui.CreateNewWorld.advanced.worldSeedDescription':
    'Worlds with the same seed have the same landscape.',
  'hbui.CreateNewWorld.advanced.worldSeedPlaceholder': 'Random',
  'hbui.CreateNewWorld.advanced.worldSeedButton': 'Browse',
  'hbui.CreateNewWorld.advanced.worldSeedCopyButton': 'Copy',
  'hbui.CreateNewWorld.advanced.narrationTemplatesButtonNarrationHint': 'For the seed of the world',
  'hbui.CreateNewWorld.advanced.copyToClipboard': 'The seed has been copied',

  'hbui.CreateNewWorld.advanced.useFlatWorldTitle': 'Flat world',
  'hbui.CreateNewWorld.advanced.useFlatWorldDescription':
    'Even ground without hills or caves. Turns off achievements.',
  'hbui.CreateNewWorld.advanced.startWithMapTitle': 'Starting map',
  'hbui.CreateNewWorld.advanced.startWithMapDescription':
    'Players begin with a map of the land around them.',
  'hbui.CreateNewWorld.advanced.bonusChestTitle': 'Bonus chest',
  'hbui.CreateNewWorld.advanced.bonusChestDescription':
    'A chest with tools and food stands where players begin.',

  'hbui.CreateNewWorld.advanced.showCoordinatesTitle': 'Show coordinates',
  'hbui.CreateNewWorld.advanced.showCoordinatesDescription':
    'Players see where in the world they are.',
  'hbui.CreateNewWorld.advanced.showDaysPlayedTitle': 'Show days played',
  'hbui.CreateNewWorld.advanced.showDaysPlayedDescription':
    'Players see how many days the world has lasted.',
  'hbui.CreateNewWorld.advanced.recipesUnlockTitle': 'Unlock recipes',
  'hbui.CreateNewWorld.advanced.recipesUnlockDescription':
    'Recipes show once players have found what they need for them.',
  'hbui.CreateNewWorld.advanced.firesSpreadsTitle': 'Fire spreads',
  'hbui.CreateNewWorld.advanced.firesSpreadsDescription': 'It moves on to whatever burns nearby.',
  'hbui.CreateNewWorld.advanced.tntExplodesTitle': 'TNT explodes',
  'hbui.CreateNewWorld.advanced.tntExplodesDescription': 'It can be lit, and breaks what is near.',
  'hbui.CreateNewWorld.advanced.respawnBlocksExplodeTitle': 'Respawn blocks explode',
  'hbui.CreateNewWorld.advanced.respawnBlocksExplodeDescription':
    'They do so when they are used where they don’t belong.',
  'hbui.CreateNewWorld.advanced.mobLootTitle': 'Creatures drop loot',
  'hbui.CreateNewWorld.advanced.mobLootDescription': 'Animals and monsters leave something behind.',
  'hbui.CreateNewWorld.advanced.naturalRegenerationTitle': 'Players recover',
  'hbui.CreateNewWorld.advanced.naturalRegenerationDescription':
    'Health comes back by itself to players who have eaten.',
  'hbui.CreateNewWorld.advanced.tileDropsTitle': 'Blocks drop',
  'hbui.CreateNewWorld.advanced.tileDropsDescription': 'Broken blocks can be picked up.',
  'hbui.CreateNewWorld.advanced.immediateRespawnTitle': 'Respawn at once',
  'hbui.CreateNewWorld.advanced.immediateRespawnDescription':
    'Players who die come back without being asked.',

  'hbui.CreateNewWorld.advanced.respawnRadiusLabel': 'Respawn radius',
  'hbui.CreateNewWorld.advanced.respawnRadiusDescription':
    'How many blocks from the world’s start players may appear, from 0 to 128.',
  'hbui.CreateNewWorld.advanced.respawnRadiusPlaceholder': '10',
  'hbui.CreateNewWorld.advanced.narration.respawnRadiusInvalidValue':
    'That is not a whole number. The respawn radius is 10 again',
  'hbui.CreateNewWorld.advanced.narration.respawnRadiusNotWithinRange':
    'That is too far. The respawn radius is now 128',

  'hbui.CreateNewWorld.advanced.simulationDistanceTitle': 'Simulation distance',
  'hbui.CreateNewWorld.advanced.simulationDistanceOption': '%1 chunks',
  'hbui.CreateNewWorld.advanced.simulationDistanceDescription':
    'The world goes on living up to %1 blocks (%2 chunks) from each player. More needs a faster device.',
  'hbui.CreateNewWorld.advanced.simulationDistanceDescriptionOnlyOne':
    'The world goes on living up to %1 blocks (%2 chunks) from each player. This device offers no other distance.',
}
