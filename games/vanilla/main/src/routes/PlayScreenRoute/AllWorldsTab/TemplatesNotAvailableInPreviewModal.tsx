/*
 * Tells the player that the template screen is not available in a preview, with a single button to
 * close it. The button and the modal's own closing run the same onClose, so the owner needs to
 * hide it in one place only.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { MessageModal } from '../../../components/MessageModal'

export const TemplatesNotAvailableInPreviewModal = registerModal(
  function TemplatesNotAvailableInPreviewModal({ onClose }: { onClose: () => void }) {
    const { t } = useLocalization('PlayScreen.templateScreenNotAvailableInPreview')
    return (
      <MessageModal
        title={t('.title')}
        text={t('.text')}
        center
        buttons={[
          {
            label: t('.close'),
            variant: 'primary',
            gamepadAlias: 'backButton',
            delayedClick: true,
            onClick: onClose,
          },
        ]}
        onClose={onClose}
      />
    )
  },
)
