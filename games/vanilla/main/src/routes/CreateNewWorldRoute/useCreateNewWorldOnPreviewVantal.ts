import { useCallback } from 'react'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  activeUnpairedParentVantalsWorldsSelector,
  activeVantalsWorldsSelector,
  createNewWorldFacet,
  createPreviewVantalFacet,
  telemetryFacet,
  unpairedVantalsListFacet,
  userAccountFacet,
  vantalsListSharedFacet,
  VantalsListState,
} from '@vanilla/engine'
import { chooseVantalPath } from '../../helper/paths'
import { beginHostedCreation } from './beginHostedCreation'

export enum CreateNewWorldOnPreviewVantalState {
  IDLE = 0,
  START = 1,
  /** The game leads through this, in screens of its own. */
  VERIFYING_ACCOUNT = 2,
  LOADING_VANTALS_LIST = 3,
  SUBSCRIPTION_NEEDED = 4,
  AWAITING_CONFIRMATION = 5,
  CONFIRMED = 6,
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
 * In a preview build new worlds go to a preview server, which players make from a subscription. The
 * steps wait for the game, and for the player to be back from its screens. Each runs at every update
 * of what it reads: it changes the state before it calls the game, or it would run twice.
 */
export function useCreateNewWorldOnPreviewVantal(): PreviewVantalCreation {
  const { push } = useRouterAPI()
  const isActive = useRouteIsActive()
  const [state, setState] = useFacetState(IDLE)
  const creation = useSharedFacet(createNewWorldFacet)
  const previewVantal = useSharedFacet(createPreviewVantalFacet)

  useFacetEffect(
    (isActive, state, creation, telemetry) => {
      if (!isActive || state !== START) return
      setState(VERIFYING_ACCOUNT)
      beginHostedCreation(creation, telemetry)
    },
    [setState],
    [isActive, state, creation, useSharedFacet(telemetryFacet)],
  )

  useFacetEffect(
    (isActive, state, { isLoggedInWithHalvernAccount, isBanned }) => {
      if (!isActive || state !== VERIFYING_ACCOUNT) return
      if (isLoggedInWithHalvernAccount && !isBanned) setState(LOADING_VANTALS_LIST)
    },
    [setState],
    [isActive, state, useSharedFacet(userAccountFacet)],
  )

  useFacetEffect(
    (isActive, state, list, unpairedList, servers, subscriptions, previewVantal) => {
      if (!isActive || state !== LOADING_VANTALS_LIST) return
      if ([list.state, unpairedList.state].includes(VantalsListState.Loading)) return
      if (servers.length > 0) {
        setState(IDLE)
        push(chooseVantalPath('preview-vantals'))
      } else if (subscriptions.length > 1) {
        setState(IDLE)
        push(chooseVantalPath('vantal-subscriptions'))
      } else if (subscriptions.length === 1) {
        setState(AWAITING_CONFIRMATION)
        // The game may still hold an earlier server as done, and the world would go there.
        previewVantal.reset()
        previewVantal.createPreviewVantalFromSubscriptionId(String(subscriptions[0].id))
      } else {
        setState(SUBSCRIPTION_NEEDED)
      }
    },
    [setState, push],
    [
      isActive,
      state,
      useSharedFacet(vantalsListSharedFacet),
      useSharedFacet(unpairedVantalsListFacet),
      useSharedFacet(activeVantalsWorldsSelector),
      useSharedFacet(activeUnpairedParentVantalsWorldsSelector),
      previewVantal,
    ],
  )

  useFacetEffect(
    (isActive, state, creation, previewVantal) => {
      if (!isActive || state !== CONFIRMED) return
      const taskState = previewVantal.createPreviewVantalFromSubscriptionTaskState
      if (taskState !== FacetTaskState.DONE) return
      setState(AWAITING_WORLD_CREATION)
      previewVantal.reset()
      // It still answers: only the task is over.
      const id = previewVantal.getCreatedPreviewVantalId()
      if (creation.inWorldCreation) creation.createWorldOnPreviewVantal(id)
    },
    [setState],
    [isActive, state, creation, previewVantal],
  )

  const resetPreviewVantal = useFacetCallback(
    (previewVantal) => () => previewVantal.reset(),
    [],
    [previewVantal],
  )
  const reset = useCallback(() => {
    setState(IDLE)
    resetPreviewVantal()
  }, [setState, resetPreviewVantal])

  useFacetEffect(
    (isActive, state) => {
      if (!isActive && state === AWAITING_WORLD_CREATION) reset()
    },
    [reset],
    [isActive, state],
  )

  return {
    state,
    create: useCallback(() => setState(START), [setState]),
    confirm: useCallback(() => setState(CONFIRMED), [setState]),
    reset,
  }
}
