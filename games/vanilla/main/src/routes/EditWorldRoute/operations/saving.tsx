import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { vantalWorldUploaderFacet, worldEditorFacet, worldOperationsFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { useEditor } from '../../../hooks'
import { SaveChangesModal } from '../modals'

/** While the game writes the world, nobody leaves it. */
export const useIsBackLocked = () =>
  useFacetMap(
    (editor, operations, uploader) =>
      [
        editor.saveLocalWorldTaskState,
        operations.makeWorldInfiniteState,
        uploader.uploadWorldToVantalTaskState,
      ].includes(FacetTaskState.RUNNING),
    [],
    [
      useSharedFacet(worldEditorFacet),
      useSharedFacet(worldOperationsFacet),
      useSharedFacet(vantalWorldUploaderFacet),
    ],
  )

/** Saves the world, then goes on; after a failure, of which the screen tells, nothing follows. */
export function useSaveWorld(worldId: string) {
  const taskState = useEditor(({ saveLocalWorldTaskState }) => saveLocalWorldTaskState)
  return useFacetCoroutine(
    (editor) =>
      function* (goOn: () => void) {
        editor.saveLocalWorld(worldId)
        yield taskState
        if (editor.saveLocalWorldError == null) goOn()
      },
    [],
    [useSharedFacet(worldEditorFacet)],
  )
}

export const useClearSaveState = () =>
  useFacetCallback(
    (editor) => () => editor.clearSaveLocalWorldTaskState(),
    [],
    [useSharedFacet(worldEditorFacet)],
  )

interface Answers {
  /** With nothing to save. */
  goOn: () => void
  saveAndGoOn: () => void
  discardAndGoOn: () => void
  onClose?: () => void
}

/** Does something that changed settings stand in the way of: the player says what becomes of them. */
export function useSaveQuestion({ goOn, saveAndGoOn, discardAndGoOn, onClose = noop }: Answers) {
  const { isVisible, show, hide } = SaveChangesModal.useModal()
  const begin = useFacetCallback(
    ({ worldHasBeenModified }) =>
      () =>
        worldHasBeenModified ? show() : goOn(),
    [show, goOn],
    [useSharedFacet(worldEditorFacet)],
  )
  const close = () => {
    onClose()
    hide()
  }
  const question = (
    <Mount when={isVisible}>
      <SaveChangesModal.Component
        saveChanges={saveAndGoOn}
        discardChanges={discardAndGoOn}
        closeModal={close}
      />
    </Mount>
  )
  return { begin, question }
}
