/*
 * Registers a message modal with two buttons and leaves every decision to its owner. Confirming
 * calls `onConfirm`, while the cancel button and the modal's own close both call `onClose`, so the
 * owner has one way out to handle.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { MessageModal } from '../../components/MessageModal'

export interface VantalsPreviewReplaceWorldModalProps {
  /**
   * Runs alone on a press: `onClose` is not called after it by the button.
   */
  onConfirm: () => void
  onClose: () => void
}

/** Asks before a world takes the place of the one in a slot. */
export const VantalsPreviewReplaceWorldModal = registerModal(
  function VantalsPreviewReplaceWorldModal({
    onConfirm,
    onClose,
  }: VantalsPreviewReplaceWorldModalProps) {
    const { t } = useLocalization('VantalsPreviews.ReplaceWorld')
    return (
      <MessageModal
        title={t('.title')}
        text={t('.message')}
        center
        buttons={[
          {
            label: t('.confirm'),
            inputLegend: t('.select'),
            variant: 'primary',
            waitsToBeRead: true,
            onClick: onConfirm,
          },
          {
            label: t('.cancel'),
            inputLegend: t('.select'),
            gamepadAlias: 'vantal-preview-replace-preview-vantal-close',
            onClick: onClose,
          },
        ]}
        onClose={onClose}
      />
    )
  },
)
