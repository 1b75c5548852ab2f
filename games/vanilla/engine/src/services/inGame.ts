import { sharedFacet } from '@pallix/vessa'

/** The world that runs behind the menu, if there is one. */
export interface InGameFacet {
  isInGame: boolean
  isInMultiplayerSession: boolean
  /** The game ends for everybody else when this player leaves. */
  isHosting: boolean
  currentLevelId: string
}

export const IN_GAME_FACET = 'vanilla.inGame'
export const inGameFacet = sharedFacet<InGameFacet>(IN_GAME_FACET)
