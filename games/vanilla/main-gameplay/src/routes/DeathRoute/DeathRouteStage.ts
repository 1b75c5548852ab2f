/** Where the death screen stands, from the darkening of the world to the player's return. */
export enum DeathRouteStage {
  /** Drawn once in its first look, so that the next one is a transition. */
  Start = 0,
  /** The world asks nothing: respawn is requested, and nothing shows yet. */
  ImmediateRespawnInitialWait = 1,
  OverlayStart = 2,
  ContentPrompt = 3,
  /** The player's choice. */
  ContentButton = 4,
  /** Respawn was chosen, and everything but the overlay goes. */
  ContentEnd = 5,
  Respawning = 6,
  ExitingWorld = 7,
  /** The player is alive again. */
  End = 8,
  Hidden = 9,
  /** Under another screen, such as the game menu. */
  Background = 10,
  /** Back from there: everything fades in together, without the steps before. */
  ContentButtonInstant = 11,
}
