/*
 * Registers with the modal manager a waiting dialog whose content is just a spinner, and leaves
 * focus, closing and late presses of B to WaitingModal.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { WaitingModal } from '../WaitingModal'

export interface ProgressSpinnerModalProps {
  /**
   * Only an absent title gives way to the localized one; an empty string is kept.
   */
  title?: string
  /** Lets the player stop waiting. */
  onClose?: () => void
}

/** Up while a screen waits for the game. */
export const ProgressSpinnerModal = registerModal(function ProgressSpinnerModal({
  title,
  onClose,
}: ProgressSpinnerModalProps) {
  const { t } = useLocalization('ProgressSpinnerModal')
  return (
    <WaitingModal
      title={title ?? t('.title')}
      contentAlias="progress-spinner-modal-content"
      closeAlias="progress-spinner-modal-close"
      onClose={onClose}
    >
      <Modal.Spinner />
    </WaitingModal>
  )
})
