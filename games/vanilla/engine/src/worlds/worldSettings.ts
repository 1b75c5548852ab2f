import type { GameMode } from '../types'

/**
 * Every setting of a world, new or stored. A screen changes a setting by assigning its field on the
 * section: `data.cheats.weather = false`.
 */
export interface WorldSettingsData {
  general: GeneralWorldSettings
  advanced: AdvancedWorldSettings
  cheats: CheatsWorldSettings
  multiplayer: MultiplayerWorldSettings
  betaFeatures: ArrayLike<ExperimentalFeature>
}

export interface GeneralWorldSettings {
  worldName: string
  gameMode: GameMode
  difficulty: DifficultyEnum
  isHardcore: boolean
}

export interface AdvancedWorldSettings {
  generatorType: GeneratorType
  worldSeed: string
  useFlatWorld: boolean
  startWithMap: boolean
  bonusChest: boolean
  recipesUnlock: boolean
  showCoordinates: boolean
  showDaysPlayed: boolean
  firesSpreads: boolean
  tntExplodes: boolean
  respawnBlocksExplode: boolean
  mobLoot: boolean
  naturalRegeneration: boolean
  tileDrops: boolean
  immediateRespawn: boolean
  /** Text fields assign their text. */
  get respawnRadius(): number
  set respawnRadius(radius: number | string)
  /** In chunks; one of `simulationDistanceOptions`. */
  simulationDistance: number
}

export interface CheatsWorldSettings {
  cheatsEnabled: boolean
  daylightCycle: DaylightCycleEnum
  keepInventory: boolean
  mobSpawning: boolean
  mobGriefing: boolean
  entitiesDropLoot: boolean
  weather: boolean
  commandBlocks: boolean
  /** What the schools edition adds. */
  tuvioEdition: boolean
  /** Text fields assign their text. */
  get tickSpeed(): number
  set tickSpeed(speed: number | string)
}

export interface MultiplayerWorldSettings {
  multiplayerGame: boolean
  multiplayerSupported: boolean
  /** Why multiplayer is limited. */
  generalWarningState: GeneralMultiplayerWarningStateEnum
  /** Who may join. */
  playerAccess: PlayerAccess
  /** The same for players of the console's own network. */
  platformPlayerAccess: PlayerAccess
  platformPlayerAccessSupported: boolean
  /** It may be changed. */
  platformPlayerAccessEnabled: boolean
  /** `INVITED` is one of its choices. */
  platformPlayerInviteAccessSupported: boolean
  /** What those who join may do. */
  playerPermissions: PlayerPermissions
  visibleToLanPlayers: boolean
  friendlyFire: boolean
}

export interface ExperimentalFeature {
  /** Without one the experiment is not shown. */
  id?: string | null
  /** A full translation key, like the description. */
  title: string
  description: string
  category: ExperimentalFeatureCategory
  isEnabled: boolean
  isTogglePermanentlyDisabled: boolean
}

export enum DifficultyEnum {
  PEACEFUL = 0,
  EASY = 1,
  NORMAL = 2,
  HARD = 3,
}

export enum GeneratorType {
  /** Worlds of a limited size, from early versions. */
  Legacy = 0,
  Overworld = 1,
  Flat = 2,
  Underworld = 3,
  TheEnd = 4,
  Void = 5,
  Undefined = 6,
}

export enum DaylightCycleEnum {
  NORMAL = 0,
  ALWAYS_DAY = 1,
  LOCK_TIME = 2,
}

export enum GeneralMultiplayerWarningStateEnum {
  NONE = 0,
  CHECK_INTERNET_CONNECTION = 1,
  DISCONNECTED_THIRD_PARTY_WITH_SUBSCRIPTION = 2,
  LOCAL_MULTIPLAYER_PRIVILEGES_BLOCKED_THIRD_PARTY = 3,
  MULTIPLAYER_PRIVILEGES_BLOCKED_THIRD_PARTY = 4,
  MULTIPLAYER_PRIVILEGES_BLOCKED = 5,
  MULTIPLAYER_PRIVILEGES_BLOCKED_ON_CONSOLE = 6,
  CROSS_PLATFORM_DISABLED = 7,
  NON_MULTIPLAYER_SKIN_EQUIPPED = 8,
}

export enum PlayerAccess {
  INVITED = 1,
  FRIENDS = 2,
  FRIENDS_OF_FRIENDS = 3,
}

export enum PlayerPermissions {
  VISITOR = 0,
  MEMBER = 1,
  OPERATOR = 2,
}

/** The sections of the experiments tab, in order. */
export enum ExperimentalFeatureCategory {
  GAMEPLAY = 0,
  ADD_ON_CREATORS = 1,
  INTERNAL_TESTS = 2,
}
