/*
 * Uploads a stored world to a hosted server and then joins it, as one coroutine run through `act`.
 * The coroutine moves on by yielding facets of task states: first the server lists, then the
 * upload, then the join, and at the end leaving. Beside it, an effect opens the screen for
 * choosing a server while an upload runs. Both share `listsState`, so neither judges the player's
 * servers by a list that is still loading. The caller has to render `subscriptionNotice`, or a
 * player without a server sees nothing happen.
 */
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  activeUnpairedParentVantalsWorldsSelector,
  activeVantalsWorldsSelector,
  buildSettingsFacet,
  networkWorldJoinerFacet,
  unpairedVantalsListFacet,
  VantalsListState,
  vantalsListSharedFacet,
  vantalWorldUploaderFacet,
} from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { VantalsPreviewSubscriptionNeededModal } from '../../../components/VantalsPreviewSubscriptionNeededModal'
import { chooseVantalPath } from '../../../helper/paths'
import { useLeaving } from '../../../hooks'
import { SCREEN } from '../telemetry'
import type { Actions } from './useActions'

/** Puts the stored world onto a hosted server of the player, and joins it there. */
export function usePlayOnVantal(worldId: string, { act }: Actions) {
  const { isVisible, show, hide } = VantalsPreviewSubscriptionNeededModal.useModal()
  const reportButton = useButtonTelemetry()
  const listsState = useListsState()
  // Gives a function, so the lists are judged at the moment of the call and not at render. With a
  // preview build, no servers and one unpaired subscription it is false, and the upload goes on.
  // Outside preview builds it is false whatever the lists hold.
  const hasNoServer = useFacetCallback(
    ({ isPreviewBuild }, servers, subscriptions) =>
      () =>
        isPreviewBuild && servers.length === 0 && subscriptions.length === 0,
    [],
    [
      useSharedFacet(buildSettingsFacet),
      useSharedFacet(activeVantalsWorldsSelector),
      useSharedFacet(activeUnpairedParentVantalsWorldsSelector),
    ],
  )
  const uploader = useSharedFacet(vantalWorldUploaderFacet)
  const taskState = useFacetMap(
    ({ uploadWorldToVantalTaskState }) => uploadWorldToVantalTaskState,
    [],
    [uploader],
  )
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const joinState = useFacetMap(({ joinVantalTaskState }) => joinVantalTaskState, [], [joiner])
  const [hasJoined, setHasJoined] = useFacetState(false)
  const leaving = useLeaving()
  const playOnVantal = useFacetCallback(
    (uploader, joiner) => () =>
      act(function* () {
        reportButton({ screen: SCREEN, button: 'PlayOnVantal' })
        // Has to come before `hasNoServer`, which would otherwise count 0 servers in a list that
        // is still loading and show the notice to a player who has one.
        yield listsState
        // Ends the coroutine before anything is uploaded, so `hasJoined` stays false.
        if (hasNoServer() === true) return show()
        uploader.uploadWorldToVantal(worldId)
        yield taskState
        // Read before the task state is cleared, so the join does not depend on what clearing
        // leaves behind.
        const vantalWorldId = String(uploader.uploadedVantalWorldId)
        uploader.clearUploadWorldToVantalTaskState()
        // What became of another join is not for here.
        joiner.clearJoinVantalTaskState()
        // Marks that this screen has asked for a join, not that the join succeeded. Nothing here
        // sets it back to false.
        setHasJoined(true)
        joiner.joinVantalWorld(vantalWorldId)
        yield joinState
        yield leaving()
      }),
    [
      act,
      reportButton,
      listsState,
      hasNoServer,
      show,
      worldId,
      taskState,
      joinState,
      setHasJoined,
      leaving,
    ],
    [uploader, joiner],
  )
  useChooseServer(listsState)
  const subscriptionNotice = (
    <Mount when={isVisible}>
      <VantalsPreviewSubscriptionNeededModal.Component onClose={hide} />
    </Mount>
  )
  return { playOnVantal, hasJoined, subscriptionNotice }
}

/** Preview builds have to know the player's servers first: a list that still loads looks empty. */
const useListsState = () =>
  useFacetMap(
    ({ isPreviewBuild }, ...lists) =>
      isPreviewBuild && lists.some(({ state }) => state === VantalsListState.Loading)
        ? FacetTaskState.RUNNING
        : FacetTaskState.DONE,
    [],
    [
      useSharedFacet(buildSettingsFacet),
      useSharedFacet(vantalsListSharedFacet),
      useSharedFacet(unpairedVantalsListFacet),
    ],
  )

/**
 * In the middle of an upload the game can ask for the server, and waits for that other screen. It opens once the
 * lists are there and no notice lies on top. An upload that was given up may leave its question behind.
 */
function useChooseServer(listsState: ReturnType<typeof useListsState>) {
  const { push } = useRouterAPI()
  const openChoice = useFacetCallback(
    ({ length }) =>
      () =>
        push(chooseVantalPath(length === 0 ? 'vantal-subscriptions' : 'preview-vantals')),
    [push],
    [useSharedFacet(activeVantalsWorldsSelector)],
  )
  // Runs again when `isDue` changes. If the route becomes active again while the upload still runs
  // and the question still stands, `isDue` turns true once more and the choice opens again.
  useFacetEffect(
    (isDue) => {
      if (isDue) openChoice()
    },
    [openChoice],
    [
      useFacetMap(
        (isActive, { choosePreviewVantal, uploadWorldToVantalTaskState }, listsState) =>
          isActive &&
          choosePreviewVantal &&
          uploadWorldToVantalTaskState === FacetTaskState.RUNNING &&
          listsState === FacetTaskState.DONE,
        [],
        [useRouteIsActive(), useSharedFacet(vantalWorldUploaderFacet), listsState],
      ),
    ],
  )
}
