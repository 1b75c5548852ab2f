/*
 * Runs a duplication as one action: settle the changes, let the game copy the world, wait for the
 * end, then notify and leave. The wait is on the task state that the game keeps.
 */
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { worldOperationsFacet } from '@vanilla/engine'
import { hasDuplicationFailed } from '../../../components/EditWorldErrorModal'
import { useSaveQuestion, useSaveWorld } from './saving'
import type { Actions } from './useActions'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Copies the world as it is stored, and goes back to the list, where the copy is. */
export function useDuplicate(worldId: string, { act, leave }: Actions) {
  const save = useSaveWorld(worldId)
  const notify = useNotifyOfWorld()
  const taskState = useFacetMap(
    ({ duplicateWorldTaskState }) => duplicateWorldTaskState,
    [],
    [useSharedFacet(worldOperationsFacet)],
  )
  const { askAboutChanges, question } = useSaveQuestion()
  const duplicate = () =>
    act(function* (editor, operations) {
      // Only 'discard' skips the save; 'none' saves just as 'save' does.
      if ((yield* askAboutChanges(editor)) !== 'discard') yield* save(editor)
      operations.startDuplicateWorld(worldId)
      yield taskState
      // Returns before the state is cleared, so the failure stays readable in the game's record
      // and the player stays on this screen.
      if (hasDuplicationFailed(operations)) return
      operations.clearDuplicateWorldTaskState()
      notify('.notificationToasts.duplicated')
      yield* leave()
    })
  return { duplicate, duplicateQuestion: question }
}
