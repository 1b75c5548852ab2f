import { sharedFacet } from '@pallix/vessa'

export interface PlayerRespawnFacet {
  isAlive: boolean
  /** May be called again while the game has not answered yet. */
  respawn(): void
}

export const PLAYER_RESPAWN_SHARED_FACET = 'vanilla.gameplay.playerRespawn'
export const playerRespawnSharedFacet = sharedFacet<PlayerRespawnFacet>(PLAYER_RESPAWN_SHARED_FACET)

export interface PlayerDeathInfoFacet {
  /** What the player died of; may hold formatting codes. */
  deathInfo: string
}

export const PLAYER_DEATH_INFO_SHARED_FACET = 'vanilla.gameplay.playerDeathInfo'
export const playerDeathInfoSharedFacet = sharedFacet<PlayerDeathInfoFacet>(
  PLAYER_DEATH_INFO_SHARED_FACET,
)

export interface ImmediateRespawnFacet {
  /** This world asks nothing before a player comes back. Only true counts. */
  immediateRespawn?: boolean | null
}

export const IMMEDIATE_RESPAWN_SHARED_FACET = 'vanilla.gameplay.immediateRespawn'
export const immediateRespawnSharedFacet = sharedFacet<ImmediateRespawnFacet>(
  IMMEDIATE_RESPAWN_SHARED_FACET,
)

export interface ActiveLevelHardcoreModeFacet {
  /** Only true counts. */
  isHardcoreMode?: boolean | null
}

export const ACTIVE_LEVEL_HARDCORE_MODE_SHARED_FACET = 'vanilla.gameplay.activeLevelHardcoreMode'
export const activeLevelHardcoreModeSharedFacet = sharedFacet<ActiveLevelHardcoreModeFacet>(
  ACTIVE_LEVEL_HARDCORE_MODE_SHARED_FACET,
)

export interface LeaveGameFacet {
  leaveGame(): void
}

export const LEAVE_GAME_SHARED_FACET = 'vanilla.gameplay.leaveGame'
export const leaveGameSharedFacet = sharedFacet<LeaveGameFacet>(LEAVE_GAME_SHARED_FACET)
