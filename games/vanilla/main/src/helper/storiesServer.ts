import type { VantalActionsFacet } from '@vanilla/engine'

/*
 * The game has one set of stories records for all hosted servers, and they don't say whose they are.
 * What the page has named and asked for is kept here, for all screens: only so can one that comes back
 * from under another tell whether the records are still its own.
 */

/** What the game holds of the server that was named last. */
export interface StoriesServer {
  vantalId?: string
  /** Its stories, members and sessions have been asked for. */
  isLoaded: boolean
}

let server: StoriesServer = { isLoaded: false }

/** The game forgets the stories of any other server. */
export function nameServer(actions: VantalActionsFacet, vantalId?: string): void {
  if (vantalId !== server.vantalId) server = { vantalId, isLoaded: false }
  actions.init(vantalId)
}

/**
 * What the game holds of a screen's server, which is named again if another one has been meanwhile.
 * A screen without an id is about whichever was named last.
 */
export function getServer(actions: VantalActionsFacet, vantalId?: string): StoriesServer {
  if (vantalId && vantalId !== server.vantalId) nameServer(actions, vantalId)
  return server
}

/** What has been loaded is gone, or too old. */
export function forgetServer(): void {
  if (server.isLoaded) server = { ...server, isLoaded: false }
}

export interface SettingsRequest {
  vantalId?: string
}

let settings: SettingsRequest = {}

/** From here on the settings and the state of their loading are this server's. */
export function fetchSettings(actions: VantalActionsFacet, vantalId?: string): void {
  settings = { vantalId }
  actions.fetchSettings(vantalId)
}

/** Whose the settings are. Each request is an object of its own. */
export const getSettingsRequest = (): SettingsRequest => settings
