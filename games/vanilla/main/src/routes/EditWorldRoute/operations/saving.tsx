/*
 * Holds what the operations of this screen share around saving: the lock on the way back, the
 * steps of a save and the question about changed settings. The last two are generators that an
 * action runs with `yield*`, and they wait by yielding a facet of a task state. An action asks
 * first and then saves or not, depending on the answer. The buttons of the dialog reach the
 * waiting generator through a ref that is filled when the question is put.
 */
import {
  Mount,
  useFacetMap,
  useFacetWrap,
  usePropWithDefault,
  useSharedFacet,
  type Facet,
  type SharedFacet,
} from '@pallix/vessa'
import { FacetTaskState, type FacetSteps } from '@pallix/vessa/useFacetCoroutine'
import {
  vantalWorldUploaderFacet,
  worldEditorFacet,
  worldOperationsFacet,
  type WorldEditorFacet,
} from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { useCallback, useRef } from 'react'
import { hasSaveFailed } from '../../../components/EditWorldErrorModal'
import { ask, useEditor } from '../../../hooks'
import { SaveChangesModal } from '../modals'

/** While the game writes the world, nobody leaves it. What never answers writes nothing. */
export const useIsBackLocked = () =>
  useFacetMap(
    (...states) => states.includes(FacetTaskState.RUNNING),
    [],
    [
      useStateOf(worldEditorFacet, ({ saveLocalWorldTaskState }) => saveLocalWorldTaskState),
      useStateOf(worldOperationsFacet, ({ makeWorldInfiniteState }) => makeWorldInfiniteState),
      useStateOf(vantalWorldUploaderFacet, (uploader) => uploader.uploadWorldToVantalTaskState),
    ],
  )

/**
 * `IDLE` stands in while a facet has no value. Without it, one facet that the game lacks would
 * keep the lock from being worked out for the other two.
 */
const useStateOf = <T,>(game: SharedFacet<T>, read: (record: T) => FacetTaskState) =>
  useFacetWrap(
    usePropWithDefault(useFacetMap(read, [], [useSharedFacet(game)]), FacetTaskState.IDLE),
  )

/** The steps of saving the world. After a failure, of which the screen tells, nothing follows. */
export function useSaveWorld(worldId: string) {
  // A save can end as `DONE` and still have failed. Read as `FAILED`, such an end does not let the
  // steps below go on as if the world had been written.
  const state = useEditor((editor) =>
    editor.saveLocalWorldTaskState === FacetTaskState.DONE && hasSaveFailed(editor)
      ? FacetTaskState.FAILED
      : editor.saveLocalWorldTaskState,
  )
  return useCallback(
    function* (editor: WorldEditorFacet): FacetSteps {
      editor.saveLocalWorld(worldId)
      yield state
      editor.clearSaveLocalWorldTaskState()
    },
    [worldId, state],
  )
}

type Changes = 'none' | 'save' | 'discard'

/** A step before what changed settings stand in the way of: the player says what becomes of them. */
export function useSaveQuestion(onClose = noop) {
  const { isVisible, show, hide } = SaveChangesModal.useModal()
  const answer = useRef({ choose: (_changes: Changes) => {}, close: noop })
  const askAboutChanges = useCallback(
    function* (editor: WorldEditorFacet): Generator<Facet<FacetTaskState>, Changes, void> {
      // An unchanged world gives 'none' at once, without a dialog.
      if (!editor.worldHasBeenModified) return 'none'
      let chosen: Changes = 'none'
      yield ask((agree, close) => {
        const choose = (changes: Changes) => {
          chosen = changes
          agree()
        }
        // Filled anew for each question, so the buttons answer the generator that waits now and
        // not an earlier one.
        answer.current = { choose, close }
        show()
      })
      return chosen
    },
    [show],
  )
  // Runs after a choice as well as after a dismissal, and so does `onClose`.
  const close = () => {
    onClose()
    hide()
    // The dialog closes first and answers then.
    void Promise.resolve().then(answer.current.close)
  }
  const question = (
    <Mount when={isVisible}>
      <SaveChangesModal.Component
        saveChanges={() => answer.current.choose('save')}
        discardChanges={() => answer.current.choose('discard')}
        closeModal={close}
      />
    </Mount>
  )
  return { askAboutChanges, question }
}
