import type { RouterFacet } from '@pallix/engine'
import type { Game } from '../game'
import { account } from './account'
import { creation } from './creation'
import { joining } from './joining'
import { options } from './options'
import { people } from './people'
import { platform } from './platform'
import { servers } from './servers'
import { worlds } from './worlds'

/** What the game knows outside a running world: one line for each area. */
export const menu = (game: Game, history: RouterFacet['history']) => ({
  account: account(game, history),
  creation: creation(game),
  joining: joining(game, history),
  options: options(game),
  people: people(game),
  platform: platform(game),
  servers: servers(game),
  worlds: worlds(game),
})
