/*
 * Takes the player through making one preview server, with dialogs alone. An effect waits for the
 * route and the subscriptions, then acts a single time: it takes up a task that already runs, asks
 * about the first subscription, or goes back where there is none. Consent starts the task, and its
 * state and result then choose the dialog through `stage`. The hook usePreviewVantalCreation holds
 * the asking and the task that all of this shares.
 */
import { useRef } from 'react'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { Mount, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  activeUnpairedParentVantalsWorldsSelector,
  createPreviewVantalFacet,
  CreatePreviewVantalFromSubscriptionResult,
  unpairedVantalsListFacet,
  VantalsListState,
} from '@vanilla/engine'
import { VantalsCannotContactVantalsErrorModal } from '../../components/VantalsErrorModals'
import {
  VantalsCreatingVantalModal,
  VantalsFetchingSubscriptionInformationModal,
  VantalsFetchingVantalInformationModal,
} from '../../components/VantalsLoadingModals'
import { VantalsPreviewCreateModal } from '../../components/VantalsPreviewCreateModal'
import { usePreviewVantalCreation } from '../../hooks'

const { Unknown, Loading } = VantalsListState
const { RUNNING, FAILED } = FacetTaskState
const { CreatingPreviewVantal, RetrievingCreatedPreviewVantal } =
  CreatePreviewVantalFromSubscriptionResult

/**
 * Makes a preview server from the first of the player's subscriptions. The game opens this over a
 * screen of its own; there is nothing here but dialogs, and the last one leads back.
 */
export function CreatePreviewVantalWithOnlyOneSubscriptionRoute() {
  const { goBack } = useRouterAPI()
  // goBack stands where the world flow passes its createWorld, so here the finished server leads
  // back.
  const { isAsking, taskState, ask, create, giveUp } = usePreviewVantalCreation(goBack)
  const subscriptions = useSharedFacet(activeUnpairedParentVantalsWorldsSelector)
  // Unknown counts as fetching only while the list is empty. A list in Error does not, so with no
  // subscriptions in it the effect goes back.
  const isFetching = useFacetMap(
    ({ state }, { length }) => state === Loading || (state === Unknown && length === 0),
    [],
    [useSharedFacet(unpairedVantalsListFacet), subscriptions],
  )

  // A ref, since the effect runs again whenever the list or the task changes, and must neither ask
  // nor go back twice.
  const hasBegun = useRef(false)
  useFacetEffect(
    (isActive, isFetching, subscriptions, taskState) => {
      const isRunning = taskState === RUNNING
      // Under a notice nothing can begin, and nothing lead back.
      if (!isActive || hasBegun.current || (isFetching && !isRunning)) return
      // Set before the calls below, because they can change the task state that this effect
      // listens to.
      hasBegun.current = true
      if (isRunning) void create()
      else if (subscriptions.length > 0) ask(subscriptions[0])
      else goBack()
    },
    [create, ask, goBack],
    [useRouteIsActive(), isFetching, subscriptions, taskState],
  )

  // Gives up the request before leaving. The loading dialogs call goBack alone, so closing them
  // does not call giveUp.
  const cancel = () => {
    giveUp()
    goBack()
  }
  const stage = useFacetMap(
    (isFetching, taskState, { createPreviewVantalFromSubscriptionResult }) => {
      // A running task goes before fetching, so a list that loads again does not hide its
      // progress. Results other than the two with a dialog below show nothing.
      if (taskState === RUNNING) return createPreviewVantalFromSubscriptionResult
      return isFetching ? 'fetching' : 'ready'
    },
    [],
    [isFetching, taskState, useSharedFacet(createPreviewVantalFacet)],
  )
  return (
    <>
      <Mount when={stage} condition="fetching">
        <VantalsFetchingSubscriptionInformationModal onClickClose={goBack} />
      </Mount>
      <Mount when={stage} condition={CreatingPreviewVantal}>
        <VantalsCreatingVantalModal onClickClose={goBack} />
      </Mount>
      <Mount when={stage} condition={RetrievingCreatedPreviewVantal}>
        <VantalsFetchingVantalInformationModal onClickClose={goBack} />
      </Mount>
      <Mount when={stage} condition="ready">
        <Mount when={isAsking}>
          <VantalsPreviewCreateModal.Component
            onConfirm={() => void create(false)}
            onClose={cancel}
          />
        </Mount>
        <Mount when={taskState} condition={FAILED}>
          <VantalsCannotContactVantalsErrorModal.Component onClickClose={cancel} />
        </Mount>
      </Mount>
    </>
  )
}
