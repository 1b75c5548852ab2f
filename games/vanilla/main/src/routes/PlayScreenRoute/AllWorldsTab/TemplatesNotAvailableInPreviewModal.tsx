import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'

const CLOSE_ALIAS = 'backButton'

export const TemplatesNotAvailableInPreviewModal = registerModal(
  function TemplatesNotAvailableInPreviewModal({ onClose }: { onClose: () => void }) {
    const { t } = useLocalization('PlayScreen.templateScreenNotAvailableInPreview')
    return (
      <Modal defaultFocusAlias={CLOSE_ALIAS}>
        <Modal.Header onClose={onClose}>{t('.title')}</Modal.Header>
        <Modal.Content>
          <Modal.Text center narrationText={t('.text')}>
            {t('.text')}
          </Modal.Text>
        </Modal.Content>
        <Modal.Buttons>
          <Button
            variant="primary"
            autofocus
            delayedClick
            gamepadAlias={CLOSE_ALIAS}
            inputLegend={t('.close')}
            onClick={onClose}
          >
            {t('.close')}
          </Button>
        </Modal.Buttons>
      </Modal>
    )
  },
)
