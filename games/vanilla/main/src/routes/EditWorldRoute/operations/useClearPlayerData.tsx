import { Mount, useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { worldOperationsFacet, type ClearPlayerDataType } from '@vanilla/engine'
import { DeletePlayerDataModal } from '../modals'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Forgets what players have and where they are, once it is clear whose. */
export function useClearPlayerData(worldId: string) {
  const { isVisible, show, hide } = DeletePlayerDataModal.useModal()
  const clear = useFacetCallback(
    (operations) => (type: ClearPlayerDataType) => operations.clearPlayerData(type, worldId),
    [worldId],
    [useSharedFacet(worldOperationsFacet)],
  )
  useNotifyAfterPlayerDataCleared()
  const clearPlayerDataQuestion = (
    <Mount when={isVisible}>
      <DeletePlayerDataModal.Component clearPlayerData={clear} closeModal={hide} />
    </Mount>
  )
  return { clearPlayerData: show, clearPlayerDataQuestion }
}

function useNotifyAfterPlayerDataCleared() {
  const notify = useNotifyOfWorld()
  const operations = useSharedFacet(worldOperationsFacet)
  const reset = useFacetCallback(
    (operations) => () => operations.resetClearPlayerData(),
    [],
    [operations],
  )
  useFacetEffect(
    (state) => {
      if (state !== FacetTaskState.DONE) return
      notify('.clearPlayerDataToast')
      reset()
    },
    [notify, reset],
    [useFacetMap(({ clearPlayerDataTaskState }) => clearPlayerDataTaskState, [], [operations])],
  )
}
