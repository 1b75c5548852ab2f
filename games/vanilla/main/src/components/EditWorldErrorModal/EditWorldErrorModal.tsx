import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { NO_VALUE, sendAgain, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  DuplicateWorldError,
  worldEditorFacet,
  worldOperationsFacet,
  worldStartupFacet,
  WriteWorldError,
  type WorldEditorFacet,
  type WorldOperationsFacet,
} from '@vanilla/engine'
import { useLastPresent } from '../../hooks'
import { MessageModal } from '../MessageModal'
import {
  hasClearingFailed,
  hasConversionFailed,
  hasDuplicationFailed,
  hasLoadFailed,
  hasSaveFailed,
} from './failures'

/** Says that something did not work with a stored world. Up while the game keeps the failure. */
export const EditWorldErrorModal = registerModal(function EditWorldErrorModal() {
  const { t } = useLocalization('CreateNewWorld.editWorldErrorModal')
  const isAboutStorage = useLastPresent(
    useFacetMap(
      isStorageError,
      [],
      [useSharedFacet(worldEditorFacet), useSharedFacet(worldOperationsFacet)],
    ),
    false,
  )
  const close = useClearFailure()
  return (
    <MessageModal
      title={useFacetMap(
        (isStorage) => t(isStorage ? '.storageError.title' : '.unexpectedError.title'),
        [t],
        [isAboutStorage],
      )}
      text={useFacetMap(
        (isStorage) => t(isStorage ? '.storageError.description' : '.unexpectedError.description'),
        [t],
        [isAboutStorage],
      )}
      center
      buttons={[{ label: t('.closeButton'), gamepadAlias: 'vek-modal-continue', onClick: close }]}
      onClose={close}
      onOverlayClick={close}
    />
  )
})

/** Copies can fail with the numbers of either enum. */
const duplicationErrorsOfStorage: readonly number[] = [
  DuplicateWorldError.InsufficientDiskSpace,
  WriteWorldError.InsufficientDiskSpace,
]

/** Without a value once the failure has been cleared: the dialog keeps its text while it goes. */
function isStorageError(editor: WorldEditorFacet, operations: WorldOperationsFacet) {
  const { duplicateWorldError } = operations
  if (hasLoadFailed(editor)) return false
  if (duplicateWorldError) return duplicationErrorsOfStorage.includes(duplicateWorldError)
  if (hasSaveFailed(editor)) {
    return editor.saveLocalWorldError === WriteWorldError.InsufficientDiskSpace
  }
  return NO_VALUE
}

/** Clears the first failure that there is. Behind a world that could not be loaded is nothing to see. */
function useClearFailure() {
  const { goBack } = useRouterAPI()
  const records = [
    useSharedFacet(worldEditorFacet),
    useSharedFacet(worldOperationsFacet),
    useSharedFacet(worldStartupFacet),
  ] as const
  return useFacetCallback(
    (editor, operations, startup) => () => {
      if (hasLoadFailed(editor)) goBack()
      else if (hasDuplicationFailed(operations)) operations.clearDuplicateWorldTaskState()
      else if (hasSaveFailed(editor)) editor.clearSaveLocalWorldTaskState()
      else if (hasConversionFailed(operations)) operations.clearMakeWorldInfiniteState()
      else if (hasClearingFailed(operations)) operations.resetClearPlayerData()
      else if (startup.startLocalWorldResult != null) {
        // Where a new world was saved and then did not start, both are to be tried again.
        editor.clearSaveLocalWorldTaskState()
        startup.clearStartLocalWorldResult()
      }
      // The dialog goes with the press.
      sendAgain(records)
    },
    [goBack],
    records,
  )
}
