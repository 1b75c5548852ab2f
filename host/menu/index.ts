import type { RouterFacet } from '@pallix/engine'
import type { Game } from '../game'
import { account } from './account'
import { creation } from './creation'
import { options } from './options'
import { people } from './people'
import { platform } from './platform'
import { worlds } from './worlds'

/** What the game knows outside a running world: one line for each area. */
export const menu = (game: Game, history: RouterFacet['history']) => ({
  account: account(game, history),
  creation: creation(game),
  options: options(game),
  people: people(game),
  platform: platform(game),
  worlds: worlds(game),
})
