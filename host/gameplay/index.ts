/*
 * Builds the parts of a running world on one game and one history, whose first entry decides
 * whether the player starts alive or asleep.
 */
import type { History } from '../core/router'
import type { Game } from '../game'
import { bed } from './bed'
import { containers } from './containers'
import { life } from './life'
import { packs } from './packs'
import { world } from './world'

/** A running world, in which the in-game page finds everything that it asks for. */
export function gameplay(game: Game, history: History) {
  // Read before `world` runs, as that may put another entry in front.
  const start = history.list[0].pathname
  const gameplay = {
    life: life(game, history, start !== '/' && start !== '/gameplay/death'),
    bed: bed(game, history, start === '/gameplay/bedtime'),
    containers: containers(game, history),
    packs: packs(game),
  }
  if (location.pathname.startsWith('/gameplay')) world(game, history, gameplay)
  return gameplay
}

export type Gameplay = ReturnType<typeof gameplay>
