import { sharedFacet } from '@pallix/vessa'
import type { GameVersionInfo } from '../gameVersion'
import type { GameMode } from '../types'

export interface LocalWorldListFacet {
  /** On the storage in use, in the order to show. */
  localWorlds: ArrayLike<LocalWorld>
  /** The device's other storage holds worlds that this list does not show. */
  otherStorageTypeHasWorlds: boolean
}

export interface LocalWorld {
  /** Copy it before a flow of several steps: a cloud sync puts a new object in the world's place. */
  id: string
  name: string
  /** In seconds since the epoch; 0 or less when unknown. */
  lastSaved: number
  /** Ready to show; empty when unknown. */
  fileSize: string
  /** Empty for the default picture. */
  previewImgPath: string
  gameMode: GameMode
  isExperimental: boolean
  isHardcore: boolean
  isMultiplayerEnabled: boolean
  /** Stored in the cloud only: sync it before playing or editing. */
  requiresCloudSync: boolean
  /** What saved the world last. */
  gameVersion: GameVersionInfo
  /** All zeros for a world made without a template. */
  templateVersion: GameVersionInfo
  isTemplateCompatibleWithAnyVersion: boolean
}

export const LOCAL_WORLD_LIST_FACET = 'vanilla.localWorldList'
export const localWorldListFacet = sharedFacet<LocalWorldListFacet>(LOCAL_WORLD_LIST_FACET)

export interface LanServerWorldListFacet {
  /** Absent counts as empty. */
  lanServerWorlds?: ArrayLike<LanServerWorld> | null
}

/** A world that another player hosts in the local network. */
export interface LanServerWorld {
  id: string
  name: string
  /** Empty when unknown. */
  ownerName: string
  playerCount: number
  /** 0 when there is no known limit. */
  capacity: number
  gameMode: GameMode
}

export const LAN_SERVER_WORLD_LIST_FACET = 'vanilla.lanServerWorldList'
export const lanServerWorldListFacet = sharedFacet<LanServerWorldListFacet>(
  LAN_SERVER_WORLD_LIST_FACET,
)

/** No screen reads it. */
export const LAN_SERVER_FACET = 'vanilla.lanServer'
export const lanServerFacet = sharedFacet<unknown>(LAN_SERVER_FACET)
