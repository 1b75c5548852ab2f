/*
 * Leads the player through death and return. `die` marks the player dead and opens the death page,
 * whose calls to `respawn` are counted until one schedules `revive`. The rules are returned as
 * live facets, so that writing to them reaches the page.
 */
import type {
  ActiveLevelHardcoreModeFacet,
  ImmediateRespawnFacet,
  LeaveGameFacet,
  PlayerDeathInfoFacet,
  PlayerRespawnFacet,
} from '@vanilla/engine-gameplay'
import type { History } from '../core/router'
import type { Game } from '../game'

/** Milliseconds that the game takes to bring a player back, and to save a world. */
const RESPAWN_TIME = 100
const SAVING_TIME = 1500

/** The player's life. After each death the first request to respawn gets lost. */
export function life(game: Game, history: History, isAlive: boolean) {
  let requests = 0
  const player = game.facet<PlayerRespawnFacet>('vanilla.gameplay.playerRespawn', {
    isAlive,
    respawn() {
      // After a death the first call makes the count 1 and is only logged; the second makes it 2
      // and revives the player 100 ms later.
      const isLost = ++requests === 1
      game.record('respawn', { isLost })
      if (!isLost) setTimeout(revive, RESPAWN_TIME)
    },
  })
  // Writes through the live object, since a change to the plain state would go unannounced.
  const revive = () => void (player.isAlive = true)

  game.facet<PlayerDeathInfoFacet>('vanilla.gameplay.playerDeathInfo', {
    deathInfo: '§eMira§r went for a swim in §6lava',
  })
  game.service<LeaveGameFacet>('vanilla.gameplay.leaveGame', {
    leaveGame() {
      game.record('leave-world', {})
      setTimeout(() => location.assign('/menu/'), SAVING_TIME)
    },
  })

  return {
    rules: {
      respawn: game.facet<ImmediateRespawnFacet>('vanilla.gameplay.immediateRespawn', {
        immediateRespawn: false,
      }),
      hardcore: game.facet<ActiveLevelHardcoreModeFacet>(
        'vanilla.gameplay.activeLevelHardcoreMode',
        { isHardcoreMode: false },
      ),
    },
    revive,
    die() {
      // Starts the count anew, so that every death loses one request.
      requests = 0
      player.isAlive = false
      history.push('/gameplay/death', '')
    },
  }
}
