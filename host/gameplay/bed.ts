import { ChatAvailability, type BedtimeFacet } from '@vanilla/engine-gameplay'
import type { History } from '../core/router'
import type { Game } from '../game'

/** Three players, who all must sleep, and none does but the one at the screen. */
export function bed(game: Game, history: History, isPlayerSleeping: boolean) {
  const state = game.facet<BedtimeFacet>('vanilla.gameplay.bedtime', {
    isPlayerSleeping,
    sleepingPlayerCount: 1,
    requiredSleepingPlayerCount: 3,
    chatAvailability: ChatAvailability.Available,
    wakeUp() {
      game.record('wake-up', {})
      this.isPlayerSleeping = false
    },
  })
  return {
    state,
    sleep() {
      state.isPlayerSleeping = true
      history.push('/gameplay/bedtime', '')
    },
  }
}
