/*
 * Clears player data on request and tells the player how it ended. The press opens the dialog, the
 * choice in it calls the game and marks the clearing as asked for, and an effect waits for the
 * task state to become `DONE`. Until that mark is set, neither the end nor the failure of a
 * clearing begun in an earlier visit is shown here.
 */
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { worldOperationsFacet, type ClearPlayerDataType } from '@vanilla/engine'
import { EditWorldErrorModal, hasClearingFailed } from '../../../components/EditWorldErrorModal'
import { DeletePlayerDataModal } from '../modals'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Forgets what players have and where they are, once it is clear whose. */
export function useClearPlayerData(worldId: string) {
  const { isVisible, show, hide } = DeletePlayerDataModal.useModal()
  // The player can open another world while the game is still busy with the last one.
  const [isAskedFor, setIsAskedFor] = useFacetState(false)
  const operations = useSharedFacet(worldOperationsFacet)
  const clear = useFacetCallback(
    (operations) => (type: ClearPlayerDataType) => {
      operations.clearPlayerData(type, worldId)
      setIsAskedFor(true)
    },
    [worldId, setIsAskedFor],
    [operations],
  )
  useNotifyAfterPlayerDataCleared(isAskedFor)
  const hasFailed = useFacetMap(
    (isAskedFor, operations) => isAskedFor && hasClearingFailed(operations),
    [],
    [isAskedFor, operations],
  )
  const clearPlayerDataQuestion = (
    <>
      <Mount when={isVisible}>
        <DeletePlayerDataModal.Component clearPlayerData={clear} closeModal={hide} />
      </Mount>
      <Mount when={hasFailed}>
        <EditWorldErrorModal.Component />
      </Mount>
    </>
  )
  return { clearPlayerData: show, clearPlayerDataQuestion }
}

function useNotifyAfterPlayerDataCleared(isAskedFor: Facet<boolean>) {
  const notify = useNotifyOfWorld()
  const operations = useSharedFacet(worldOperationsFacet)
  const reset = useFacetCallback(
    (operations) => () => operations.resetClearPlayerData(),
    [],
    [operations],
  )
  useFacetEffect(
    (state, isAskedFor) => {
      // Other states are not reset, so a failure stays in the game's record, from which
      // `hasFailed` is read.
      if (state !== FacetTaskState.DONE) return
      // An end that nobody asked for here is reset too, but without a notice. Left in place, it
      // would be announced as soon as the player asks for a clearing.
      if (isAskedFor) notify('.clearPlayerDataToast')
      reset()
    },
    [notify, reset],
    [
      useFacetMap(({ clearPlayerDataTaskState }) => clearPlayerDataTaskState, [], [operations]),
      isAskedFor,
    ],
  )
}
