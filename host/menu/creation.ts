import { CREATE_NEW_WORLD_FACET, type CreateNewWorldFacet } from '@vanilla/engine'
import type { Game } from '../game'

/** The world that is about to be created. */
export const creation = (game: Game) =>
  game.facet<Pick<CreateNewWorldFacet, 'inWorldCreation' | 'createWorld'>>(CREATE_NEW_WORLD_FACET, {
    inWorldCreation: false,
    createWorld: () => game.record('create-world', {}),
  })
