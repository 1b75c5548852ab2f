/** The tabs, by the name that stands in the path. */
export type WorldSettingsTab =
  | 'general'
  | 'experimental'
  | 'cheats'
  | 'advanced'
  | 'multiplayer'
  | 'scripting-coding'
  | 'resource-packs'
  | 'behavior-packs'
  | 'debug'

/** How many characters a text field takes. */
export const MAX_WORLD_NAME_LENGTH = 30
export const MAX_SEED_LENGTH = 32
export const MAX_TICK_SPEED_LENGTH = 4
export const MAX_RESPAWN_RADIUS_LENGTH = 8

export const MAX_TICK_SPEED = 4096
export const DEFAULT_TICK_SPEED = 1
export const MAX_RESPAWN_RADIUS = 128
export const DEFAULT_RESPAWN_RADIUS = 10

/** Blocks along one side of a chunk. */
export const CHUNK_BLOCK_SIZE = 16
/** In chunks, for a device that offers no choice. */
export const FALLBACK_SIMULATION_DISTANCES = [4, 6, 8]

/** What the focus finds by name. */
export const SCREEN_CONTENT = 'cnw-layout-content'
export const SIDE_MENU = 'cnw-side-menu'
/** Creates or plays the world. */
export const MAIN_BUTTON = 'main-button'
/** Does so on the hosted-server service. */
export const SECONDARY_BUTTON = 'secondary-button'
