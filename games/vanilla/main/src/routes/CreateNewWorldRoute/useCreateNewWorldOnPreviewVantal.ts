/*
 * Leads the player from the wish for a new world to one on a preview server, as a chain of states.
 * The coroutine `begin` sets a state and then yields on `step`, which works out from that same
 * state what has to come first, so the state must be set before the yield. It ends in findServer,
 * which asks about a subscription, sends the player to another screen or reports that none exists.
 * From there confirm has the server made, and createWorld takes over with its id. Reset returns to
 * IDLE from wherever the flow is.
 */
import { useCallback } from 'react'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  activeUnpairedParentVantalsWorldsSelector,
  activeVantalsWorldsSelector,
  createNewWorldFacet,
  unpairedVantalsListFacet,
  userAccountFacet,
  vantalsListSharedFacet,
  VantalsListState,
  type VantalWorld,
} from '@vanilla/engine'
import { useReportPress } from '@vanilla/ui'
import { chooseVantalPath } from '../../helper/paths'
import { usePreviewVantalCreation } from '../../hooks'
import { beginHostedCreation } from './beginHostedCreation'

/**
 * The usual way runs upwards through the numbers, but it can go back to START or IDLE, and
 * SUBSCRIPTION_NEEDED is a dead end beside it.
 */
export enum CreateNewWorldOnPreviewVantalState {
  IDLE = 0,
  /**
   * Waits only for the route to be active. A second create during the account check comes back
   * here.
   */
  START = 1,
  /** The game leads through this, in screens of its own. */
  VERIFYING_ACCOUNT = 2,
  /**
   * Holds until neither the list of servers nor that of subscriptions is Loading.
   */
  LOADING_VANTALS_LIST = 3,
  /**
   * There is neither a server nor a subscription; only create or reset leads out.
   */
  SUBSCRIPTION_NEEDED = 4,
  AWAITING_CONFIRMATION = 5,
  CONFIRMED = 6,
  /**
   * Set when the id of the new server arrives. Leaving the route in this state ends the flow.
   */
  AWAITING_WORLD_CREATION = 7,
}

const {
  IDLE,
  START,
  VERIFYING_ACCOUNT,
  LOADING_VANTALS_LIST,
  SUBSCRIPTION_NEEDED,
  AWAITING_CONFIRMATION,
  CONFIRMED,
  AWAITING_WORLD_CREATION,
} = CreateNewWorldOnPreviewVantalState

export interface PreviewVantalCreation {
  state: Facet<CreateNewWorldOnPreviewVantalState>
  create: () => void
  confirm: () => void
  reset: () => void
}

/**
 * In a preview build new worlds go to a preview server, which players make from a subscription. Each
 * step waits for the game, and for the player to be back from its screens.
 */
export function useCreateNewWorldOnPreviewVantal(): PreviewVantalCreation {
  const isActive = useRouteIsActive()
  const [state, setState] = useFacetState(IDLE)
  const creation = useSharedFacet(createNewWorldFacet)

  const createWorld = useFacetCallback(
    (creation) => (vantalId: string) => {
      setState(AWAITING_WORLD_CREATION)
      // beginHostedCreation raises this flag and forgetWorld in useHostedCreation lowers it, so a
      // server that gets done after that receives no world.
      if (creation.inWorldCreation) creation.createWorldOnPreviewVantal(vantalId)
    },
    [setState],
    [creation],
  )
  const { ask, create: createServer, giveUp } = usePreviewVantalCreation(createWorld)
  const findServer = useFindServer(setState, ask)
  const step = useStep(state, isActive)
  const reportPress = useReportPress()
  const begin = useFacetCoroutine(
    (creation) =>
      function* () {
        // Who has not signed in at first may ask again, and begins anew.
        while (state.get() === START) {
          yield step
          setState(VERIFYING_ACCOUNT)
          beginHostedCreation(creation, reportPress)
          yield step
        }
        // The step looks at the lists in this state only, so the state has to change before the
        // yield.
        setState(LOADING_VANTALS_LIST)
        yield step
        findServer()
      },
    [state, setState, reportPress, step, findServer],
    [creation],
  )

  const reset = useCallback(() => {
    setState(IDLE)
    giveUp()
  }, [setState, giveUp])
  useFacetEffect(
    (isActive, state) => {
      // Only this state ends by leaving. In the earlier ones the player may be away on the game's
      // screens, and the flow has to be there when they return.
      if (!isActive && state === AWAITING_WORLD_CREATION) reset()
    },
    [reset],
    [isActive, state],
  )

  return {
    state,
    create: useCallback(() => {
      setState(START)
      void begin()
    }, [setState, begin]),
    confirm: useFacetCallback(
      ({ inWorldCreation }) =>
        () => {
          setState(CONFIRMED)
          void createServer(inWorldCreation)
        },
      [setState, createServer],
      [creation],
    ),
    reset,
  }
}

/** Whether what the state waits for has come. */
function useStep(state: Facet<CreateNewWorldOnPreviewVantalState>, isActive: Facet<boolean>) {
  return useFacetMap(
    (state, isActive, { isLoggedInWithHalvernAccount, isBanned }, ...lists) => {
      // A run that still waits is called off here, which is how reset stops it.
      if (state === IDLE) return FacetTaskState.CANCELLED
      const isWaiting =
        !isActive ||
        (state === VERIFYING_ACCOUNT && (!isLoggedInWithHalvernAccount || isBanned)) ||
        (state === LOADING_VANTALS_LIST &&
          lists.some(({ state }) => state === VantalsListState.Loading))
      // With the route active and nobody signed in, START gives DONE but VERIFYING_ACCOUNT gives
      // RUNNING; a banned account keeps it RUNNING even when signed in.
      return isWaiting ? FacetTaskState.RUNNING : FacetTaskState.DONE
    },
    [],
    [
      state,
      isActive,
      useSharedFacet(userAccountFacet),
      useSharedFacet(vantalsListSharedFacet),
      useSharedFacet(unpairedVantalsListFacet),
    ],
  )
}

/** Asks about the player's only subscription; where there is a choice, another screen offers it. */
function useFindServer(
  setState: (state: CreateNewWorldOnPreviewVantalState) => void,
  ask: (subscription: VantalWorld) => void,
) {
  const { push } = useRouterAPI()
  return useFacetCallback(
    (servers, subscriptions) => () => {
      // A server counts before any subscription: server 1 with subscription 7 leads to the choice
      // of preview servers, while no server with 7 and 8 leads to that of subscriptions.
      if (servers.length > 0 || subscriptions.length > 1) {
        // The flow ends here, because the choice goes on in another screen.
        setState(IDLE)
        push(chooseVantalPath(servers.length > 0 ? 'preview-vantals' : 'vantal-subscriptions'))
      } else if (subscriptions.length === 1) {
        setState(AWAITING_CONFIRMATION)
        ask(subscriptions[0])
      } else {
        setState(SUBSCRIPTION_NEEDED)
      }
    },
    [setState, ask, push],
    [
      useSharedFacet(activeVantalsWorldsSelector),
      useSharedFacet(activeUnpairedParentVantalsWorldsSelector),
    ],
  )
}
