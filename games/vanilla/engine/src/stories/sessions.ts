import { sharedFacet } from '@pallix/vessa'
import type { FetchStatus } from '../types'

export interface VantalSessionsFacet {
  sessions: ArrayLike<VantalSession>
  fetchSessionStatus: FetchStatus
}

/** One stay of a player on the server, in seconds since the epoch. */
export interface VantalSession {
  userZuid: string
  login: number
  logout: number
}

export const VANTAL_SESSIONS_FACET = 'vanilla.vantalsStories.sessions'
export const sessionsFacet = sharedFacet<VantalSessionsFacet>(VANTAL_SESSIONS_FACET)
