import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useNarrationEnabled } from '@pallix/narrator'
import { Modal } from '@pallix/ui'
import { noop } from 'es-toolkit'

const CONTENT_ALIAS = 'progress-spinner-modal-content'
const CLOSE_ALIAS = 'progress-spinner-modal-close'

export interface ProgressSpinnerModalProps {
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
  // The focus has to rest inside: on the text for those who listen, else on the close button, which
  // is there without being seen when there is nothing to close.
  const isNarrationEnabled = useNarrationEnabled()
  const holdFocus = isNarrationEnabled ? undefined : noop
  return (
    <Modal defaultFocusAlias={isNarrationEnabled ? CONTENT_ALIAS : CLOSE_ALIAS}>
      <Modal.Header
        onClose={onClose ?? holdFocus}
        hideCloseButton={!onClose}
        closeButtonGamepadAlias={CLOSE_ALIAS}
      >
        {title ?? t('.title')}
      </Modal.Header>
      <Modal.Content gamepadAlias={CONTENT_ALIAS}>
        <Modal.Spinner />
      </Modal.Content>
    </Modal>
  )
})
