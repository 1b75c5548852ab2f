/*
 * Runs the attempts to join a world on a server, in the local network, with a friend or among the
 * Vantals. Each attempt gives `runTask` the facet, the name of the property that holds its state,
 * and what to do at either end: enter the world, or deal with the failure. Most failures leave an
 * error on the facet, which stays until the matching clear method sets it to null and the state to
 * idle.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  JoinServerWorldResult,
  JoinVantalWorldResult,
  NETWORK_WORLD_JOINER_FACET,
  type NetworkWorldJoinerFacet,
} from '@vanilla/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { runTask } from '../tasks'
import { enterWorld } from './running'
import { joinRefusals } from './servers'
import { UNREACHABLE_VANTAL } from './vantals'

const { IDLE } = FacetTaskState

/** Joins worlds that run elsewhere; `fail:joinVantalWorld:10` has the next join end with that error. */
export function joining(game: Game, history: History) {
  const enter = (id: string) => enterWorld(history, id)
  return game.facet<NetworkWorldJoinerFacet>(NETWORK_WORLD_JOINER_FACET, {
    joinExternalServerTaskState: IDLE,
    joinExternalServer(id) {
      runTask('joinExternalServer', this, 'joinExternalServerTaskState', {
        done: () => enter(id),
        // The default stands in when the task names no error. As an arrow function it keeps
        // `this`, so the error lands on the same facet as the state.
        failed: (error = JoinServerWorldResult.UnknownError) =>
          (this.joinExternalServerResult = error),
      })
    },
    clearJoinExternalServerTaskState() {
      this.joinExternalServerTaskState = IDLE
      this.joinExternalServerResult = null
    },

    joinThirdPartyServerTaskState: IDLE,
    joinThirdPartyServer(id) {
      // The table of refusals is used twice: an id listed there sets `fails`, and its entry
      // becomes the error unless the task brings its own.
      runTask('joinThirdPartyServer', this, 'joinThirdPartyServerTaskState', {
        fails: id in joinRefusals,
        done: () => enter(id),
        failed: (error = joinRefusals[id] ?? JoinServerWorldResult.UnknownError) =>
          (this.joinThirdPartyServerResult = error),
      })
    },
    clearJoinThirdPartyServerTaskState() {
      this.joinThirdPartyServerTaskState = IDLE
      this.joinThirdPartyServerResult = null
    },

    joinLANServerTaskState: IDLE,
    joinLanServer(id) {
      // This kind keeps no error on the facet. The player gets a notice instead, and clearing has
      // only the state to reset.
      runTask('joinLanServer', this, 'joinLANServerTaskState', {
        done: () => enter(id),
        failed: () => game.record('notice', { text: 'The world could not be joined' }),
      })
    },
    clearJoinLANServerTaskState() {
      this.joinLANServerTaskState = IDLE
    },

    joinFriendServerState: IDLE,
    joinFriendServer(id) {
      // The state is called `joinFriendServerState`, without the `Task` that the others have. The
      // string must be the exact name of the property.
      runTask('joinFriendServer', this, 'joinFriendServerState', {
        done: () => enter(id),
        failed: (error = JoinServerWorldResult.UnknownError) =>
          (this.joinFriendServerResult = error),
      })
    },
    clearJoinFriendServerTaskState() {
      this.joinFriendServerState = IDLE
      this.joinFriendServerResult = null
    },
    // Goes straight in with the handle as the id: there is no task here, and so no state and no
    // error to clear.
    joinFriendServerByInvite: (joinHandleId) => enter(joinHandleId),

    joinVantalTaskState: IDLE,
    joinVantalWorld(id) {
      // Comes before the task, so a join that fails later is recorded as well.
      game.record('join', { id })
      runTask('joinVantalWorld', this, 'joinVantalTaskState', {
        fails: id === String(UNREACHABLE_VANTAL),
        done: () => enter(id),
        failed: (error = JoinVantalWorldResult.CannotConnectToVantal) =>
          (this.joinVantalResult = error),
      })
    },
    clearJoinVantalTaskState() {
      this.joinVantalTaskState = IDLE
      this.joinVantalResult = null
    },
  })
}
