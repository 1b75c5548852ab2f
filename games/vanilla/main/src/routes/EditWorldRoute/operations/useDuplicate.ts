import { useRouterAPI } from '@pallix/router'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldOperationsFacet } from '@vanilla/engine'
import { hasDuplicationFailed } from '../../../components/EditWorldErrorModal'
import { useClearSaveState, useSaveQuestion, useSaveWorld } from './saving'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Copies the world as it is stored, and goes back to the list, where the copy is. */
export function useDuplicate(worldId: string) {
  const { goBack } = useRouterAPI()
  const save = useSaveWorld(worldId)
  const clearSaveState = useClearSaveState()
  const notify = useNotifyOfWorld()
  const operations = useSharedFacet(worldOperationsFacet)
  const taskState = useFacetMap(
    ({ duplicateWorldTaskState }) => duplicateWorldTaskState,
    [],
    [operations],
  )
  const duplicate = useFacetCoroutine(
    (operations) =>
      function* () {
        operations.startDuplicateWorld(worldId)
        yield taskState
        if (hasDuplicationFailed(operations)) return
        operations.clearDuplicateWorldTaskState()
        notify('.notificationToasts.duplicated')
        goBack()
      },
    [],
    [operations],
  )
  const saveAndDuplicate = () =>
    void save(() => {
      clearSaveState()
      void duplicate()
    })
  const { begin, question } = useSaveQuestion({
    goOn: saveAndDuplicate,
    saveAndGoOn: saveAndDuplicate,
    discardAndGoOn: () => void duplicate(),
  })
  return { duplicate: begin, duplicateQuestion: question }
}
