import { slice } from '@pallix/gameface-hacks'
import { sharedFacet, sharedSelector } from '@pallix/vessa'
import type { GameMode } from '../types'

export interface VantalsListFacet {
  /** Absent counts as empty. */
  vantals?: ArrayLike<VantalsListEntry> | null
  state: VantalsListState
  compatibility: VantalsCompatibility
}

export interface VantalsListEntry {
  isOwner: boolean
  world: VantalWorld
}

/** A hosted server and the world in its active slot. */
export interface VantalWorld {
  /** Paths and most methods take its text. */
  id: number
  vantalName: string
  /** The name of the active world. */
  slotName: string
  /** Empty for none. */
  description: string
  ownerName: string
  ownerZuid: string
  maxPlayers: number
  /** The owner may be among them. */
  players: ArrayLike<{ zuid: string; isOnline: boolean }>
  gameMode: GameMode
  /** The subscription has run out. */
  expired: boolean
  closed: boolean
  /** No invited player can join now; the owner always can. */
  full: boolean
  isInitialized: boolean
  /** When this player was there last, in seconds since the epoch. */
  lastSaved?: number | null
}

export enum VantalsListState {
  Unknown = 0,
  Loading = 1,
  Idle = 2,
  Error = 3,
}

/** Whether this game can use the service. */
export enum VantalsCompatibility {
  Compatible = 0,
  CompatibleShowInfo = 1,
  Outdated = 2,
  AlphaEnded = 3,
  UserNotAllowed = 4,
  Other = 5,
}

export enum VantalsListError {
  Unknown = 0,
  NotLoggedIn = 1,
  Forbidden = 2,
  Fail = 3,
  BadRequest = 4,
  Unavailable = 5,
  UserNotAllowed = 6,
  RateLimit = 7,
  APIUnavailable = 8,
  InEditorMode = 9,
}

/** The hosted servers that the player owns or is a member of. */
export const VANTALS_LIST_FACET = 'vanilla.vantalsListFacet'
export const vantalsListSharedFacet = sharedFacet<VantalsListFacet>(VANTALS_LIST_FACET)

/** Subscriptions of the player from which a preview build can still make a preview server. */
export const UNPAIRED_VANTALS_LIST_FACET = 'vanilla.unpairedVantalsListFacet'
export const unpairedVantalsListFacet = sharedFacet<VantalsListFacet>(UNPAIRED_VANTALS_LIST_FACET)

const activeWorlds = ({ vantals }: VantalsListFacet): VantalWorld[] =>
  slice(vantals)
    .filter(({ isOwner, world }) => isOwner && world.isInitialized && !world.expired)
    .map(({ world }) => world)

/** The player's own servers that can be used now. */
export const activeVantalsWorldsSelector = sharedSelector(activeWorlds, [vantalsListSharedFacet])
export const activeUnpairedParentVantalsWorldsSelector = sharedSelector(activeWorlds, [
  unpairedVantalsListFacet,
])
