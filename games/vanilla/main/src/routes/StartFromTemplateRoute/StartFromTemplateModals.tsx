/*
 * Shows the dialog that fits the current state of a template download, and provides one more for
 * when the store cannot be reached. The status in the shared operations facet picks at most one of
 * four dialogs. These read progress, result and permission to cancel from the same facet, so
 * nothing has to be handed to them. The cancel handler changes the task in the game and hides
 * nothing itself: a dialog goes when the status does.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { Mount, useFacetCallback, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import {
  DownloadWorldTemplateError,
  DownloadWorldTemplateStatus,
  worldTemplateOperationsFacet,
  type WorldTemplateOperationsFacet,
} from '@vanilla/engine'
import { WaitingModal } from '@vanilla/ui'
import { MessageModal } from '../../components/MessageModal'
import { useClear } from '../../hooks'

/** The function has to do the same at every call: it is remembered. */
const useOperations = <T,>(select: (operations: WorldTemplateOperationsFacet) => T) =>
  useFacetMap(select, [], [useSharedFacet(worldTemplateOperationsFacet)])

/**
 * Spread into the three waiting dialogs, so that the gamepad names stay the same while one dialog
 * takes the place of another.
 */
const aliases = {
  contentAlias: 'download-template-content',
  closeAlias: 'download-template-close',
}

const DownloadInitializationModal = registerModal(function DownloadInitializationModal() {
  const { t } = useLocalization('StartFromTemplateRoute.InitializationModal')
  return (
    <WaitingModal {...aliases} title={t('.title')}>
      <Modal.Text center narrationText={t('.message')}>
        {t('.message')}
      </Modal.Text>
    </WaitingModal>
  )
})

const DownloadWorldTemplateModal = registerModal(function DownloadWorldTemplateModal() {
  const { t } = useLocalization('StartFromTemplateRoute.DownloadModal')
  // The unwrapped value need not be a boolean while the operations are still to come. It is
  // compared with true below, so the dialog starts out without a way to cancel.
  const canCancel = useFacetUnwrap(useOperations((operations) => operations.canDownloadBeCancelled))
  const cancel = useFacetCallback(
    (operations) => () => {
      // Cancels the transfer first and resets the task after it. Nothing here closes the dialog:
      // the status that these two calls leave behind decides that.
      operations.cancelDownload()
      operations.resetDownloadTask()
    },
    [],
    [useSharedFacet(worldTemplateOperationsFacet)],
  )
  // onClose stays undefined unless the game allows cancelling, so no press can reach the handler
  // too early or too late. The label puts both counts side by side as they come: 512 and 2048 give
  // "512 / 2048".
  return (
    <WaitingModal
      {...aliases}
      title={t('.title')}
      onClose={canCancel === true ? cancel : undefined}
    >
      <Modal.InformativeProgress
        percentage={useOperations((operations) => operations.downloadingProgressPercent)}
        label={useOperations(
          ({ downloadingProgressBytes, downloadTotalBytes }) =>
            `${downloadingProgressBytes} / ${downloadTotalBytes}`,
        )}
      />
    </WaitingModal>
  )
})

const InstallWorldTemplateModal = registerModal(function InstallWorldTemplateModal() {
  const { t } = useLocalization('StartFromTemplateRoute.InstallModal')
  // Reads the same percentage field as the download does. No onClose is passed, so the import
  // offers no handler to break it off.
  return (
    <WaitingModal {...aliases} title={t('.title')}>
      <Modal.Progress
        percentage={useOperations((operations) => operations.downloadingProgressPercent)}
      />
    </WaitingModal>
  )
})

const DownloadWorldTemplateErrorModal = registerModal(function DownloadWorldTemplateErrorModal() {
  const { t } = useLocalization('StartFromTemplateRoute.ErrorModal')
  // DownloadFailed has a text of its own. Any other result, and a facet that has no value yet,
  // falls to the general text.
  const hasFailed = useFacetUnwrap(
    useOperations(
      ({ downloadingTaskResult }) =>
        downloadingTaskResult === DownloadWorldTemplateError.DownloadFailed,
    ),
  )
  const close = useClear(worldTemplateOperationsFacet, (operations) =>
    operations.resetDownloadTask(),
  )
  return (
    <MessageModal
      title={t(hasFailed === true ? '.downloadFailed.title' : '.somethingWentWrong.title')}
      text={t(hasFailed === true ? '.downloadFailed.message' : '.somethingWentWrong.message')}
      center
      buttons={[
        { label: t('.close'), gamepadAlias: 'download-template-error-back', onClick: close },
      ]}
    />
  )
})

const { Initialising, Downloading, Importing, Fail } = DownloadWorldTemplateStatus

/**
 * A status that is not in this table shows no dialog. The status is also the React key below, so
 * it may stand here only once.
 */
const modals = [
  { status: Initialising, Dialog: DownloadInitializationModal.Component },
  { status: Downloading, Dialog: DownloadWorldTemplateModal.Component },
  { status: Importing, Dialog: InstallWorldTemplateModal.Component },
  { status: Fail, Dialog: DownloadWorldTemplateErrorModal.Component },
]

/** What the game is doing about a download, one dialog after the other. */
export function StartFromTemplateModals() {
  const status = useOperations(({ downloadingStatus }) => downloadingStatus)
  return (
    <>
      {modals.map(({ status: shown, Dialog }) => (
        <Mount key={shown} when={status} condition={shown}>
          <Dialog />
        </Mount>
      ))}
    </>
  )
}

/** The template is in the store, and the store is out of reach. */
export const DownloadUnavailable = registerModal(function DownloadUnavailable() {
  const { t } = useLocalization('StartFromTemplateRoute.OwnedByMe.downloadUnavailableModal')
  // Stands apart from the table above, as no download has begun: its button closes this dialog and
  // has no task to reset.
  return (
    <MessageModal
      title={t('.title')}
      text={t('.message')}
      center
      buttons={[{ label: t('.goBack'), onClick: useCloseThisModal() }]}
    />
  )
})
