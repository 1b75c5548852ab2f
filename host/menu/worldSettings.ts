/*
 * Supplies the settings that a new world starts from, and decides whether a given set of them
 * costs the player achievements. The defaults are built anew at every call, nested sections and
 * experiments included, so one world's edits don't reach another's. The check reads the same
 * structure together with the behavior packs, which are kept outside it.
 */
import {
  DaylightCycleEnum,
  DifficultyEnum,
  ExperimentalFeatureCategory,
  GameMode,
  GeneralMultiplayerWarningStateEnum,
  GeneratorType,
  PlayerAccess,
  PlayerPermissions,
  type ExperimentalFeature,
  type WorldSettingsData,
} from '@vanilla/engine'

/**
 * The id also forms the text keys: 'windmills' gives 'experiments.windmills.title' and
 * 'experiments.windmills.description'. Each experiment starts switched off; the last argument is
 * for one whose toggle is to stay locked.
 */
const experiment = (
  id: string,
  category: ExperimentalFeatureCategory,
  isTogglePermanentlyDisabled = false,
): ExperimentalFeature => ({
  id,
  title: `experiments.${id}.title`,
  description: `experiments.${id}.description`,
  category,
  isEnabled: false,
  isTogglePermanentlyDisabled,
})

/** What a world begins with: survival, and nothing that keeps players from their achievements. */
export const defaultSettings = (): WorldSettingsData => ({
  general: {
    worldName: '',
    gameMode: GameMode.SURVIVAL,
    difficulty: DifficultyEnum.NORMAL,
    isHardcore: false,
  },
  advanced: {
    generatorType: GeneratorType.Overworld,
    worldSeed: '',
    useFlatWorld: false,
    startWithMap: false,
    bonusChest: false,
    recipesUnlock: true,
    showCoordinates: false,
    showDaysPlayed: false,
    firesSpreads: true,
    tntExplodes: true,
    respawnBlocksExplode: true,
    mobLoot: true,
    naturalRegeneration: true,
    tileDrops: true,
    immediateRespawn: false,
    respawnRadius: 10,
    simulationDistance: 6,
  },
  cheats: {
    cheatsEnabled: false,
    daylightCycle: DaylightCycleEnum.NORMAL,
    keepInventory: false,
    mobSpawning: true,
    mobGriefing: true,
    entitiesDropLoot: true,
    weather: true,
    commandBlocks: true,
    tuvioEdition: false,
    tickSpeed: 1,
  },
  multiplayer: {
    multiplayerGame: true,
    multiplayerSupported: true,
    generalWarningState: GeneralMultiplayerWarningStateEnum.NONE,
    playerAccess: PlayerAccess.FRIENDS,
    platformPlayerAccess: PlayerAccess.FRIENDS,
    platformPlayerAccessSupported: false,
    platformPlayerAccessEnabled: true,
    platformPlayerInviteAccessSupported: true,
    playerPermissions: PlayerPermissions.MEMBER,
    visibleToLanPlayers: true,
    friendlyFire: true,
  },
  betaFeatures: [
    experiment('windmills', ExperimentalFeatureCategory.GAMEPLAY),
    experiment('deepSea', ExperimentalFeatureCategory.GAMEPLAY),
    experiment('customBiomes', ExperimentalFeatureCategory.ADD_ON_CREATORS),
    experiment('upcomingFeatures', ExperimentalFeatureCategory.ADD_ON_CREATORS),
    experiment('newLighting', ExperimentalFeatureCategory.INTERNAL_TESTS, true),
  ],
})

/**
 * One reason is enough. The defaults without packs give false; making players operators gives
 * true, but only while multiplayerGame is on, so switching that off gives false again. Of the
 * cheats section only cheatsEnabled counts, which is why commandBlocks can be true by default.
 * Packs matter by their number alone, so anything with a length will do.
 */
export const areAchievementsOff = (
  { general, advanced, cheats, multiplayer, betaFeatures }: WorldSettingsData,
  behaviorPacks: ArrayLike<unknown>,
) =>
  general.gameMode === GameMode.CREATIVE ||
  advanced.useFlatWorld ||
  cheats.cheatsEnabled ||
  (multiplayer.multiplayerGame && multiplayer.playerPermissions === PlayerPermissions.OPERATOR) ||
  Array.from(betaFeatures).some(({ isEnabled }) => isEnabled) ||
  behaviorPacks.length > 0
