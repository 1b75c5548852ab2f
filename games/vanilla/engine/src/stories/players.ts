import { localeCompare } from '@pallix/gameface-hacks'
import { sharedFacet } from '@pallix/vessa'
import type { FetchStatus } from '../types'

export interface VantalStoriesPlayersFacet {
  /** The server's members and others who appear in its stories. */
  players: ArrayLike<VantalPlayer>
  fetchMembersStatus: FetchStatus
  fetchOnlineMembersStatus: FetchStatus
}

export interface VantalPlayer {
  zuid: string
  gamerTag: string
  gamerIcon?: string | null
  role: VantalPlayerRoleEnum
  isOnline: boolean
  hasOptedIn: boolean
  /** The larger, the more recent; 0 for never. */
  lastSeenTime: number
  fetchProfileStatus: FetchStatus
}

export enum VantalPlayerRoleEnum {
  NONMEMBER = -1,
  VISITOR = 0,
  MEMBER = 1,
  OPERATOR = 2,
  OWNER = 3,
}

export const VANTAL_STORIES_PLAYERS_FACET = 'vanilla.vantalsStories.players'
export const vantalStoriesPlayersFacet = sharedFacet<VantalStoriesPlayersFacet>(
  VANTAL_STORIES_PLAYERS_FACET,
)

type Named = Pick<VantalPlayer, 'gamerTag'>
type Seen = Pick<VantalPlayer, 'gamerTag' | 'isOnline' | 'lastSeenTime'>

export const compareGamerTagAlphabeticallyAscending = (a: Named, b: Named): number =>
  localeCompare(a.gamerTag.toLocaleLowerCase(), b.gamerTag.toLocaleLowerCase())

export const compareGamerTagAlphabeticallyDescending = (a: Named, b: Named): number =>
  compareGamerTagAlphabeticallyAscending(b, a)

/** Players who are online come first, then those seen last; by name where that is equal. */
export function comparePlayerLastLoginDescending(a: Seen, b: Seen): number {
  const lastSeenOfA = a.isOnline ? Infinity : a.lastSeenTime
  const lastSeenOfB = b.isOnline ? Infinity : b.lastSeenTime
  if (lastSeenOfA === lastSeenOfB) return compareGamerTagAlphabeticallyAscending(a, b)
  return lastSeenOfA > lastSeenOfB ? -1 : 1
}

export const comparePlayerLastLoginAscending = (a: Seen, b: Seen): number =>
  comparePlayerLastLoginDescending(b, a)

// These sort the given list itself: hand them a list of your own, never the game's.

export const sortVantalPlayerGamerTagAlphabeticallyAscending = <T extends Named>(players: T[]) =>
  players.sort(compareGamerTagAlphabeticallyAscending)

export const sortVantalPlayerGamerTagAlphabeticallyDescending = <T extends Named>(players: T[]) =>
  players.sort(compareGamerTagAlphabeticallyDescending)

export const sortVantalPlayerByMostRecent = <T extends Seen>(players: T[]) =>
  players.sort(comparePlayerLastLoginDescending)

export const sortVantalPlayerByLeastActive = <T extends Seen>(players: T[]) =>
  players.sort(comparePlayerLastLoginAscending)
