import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'

const CLOSE_ALIAS = 'profanity-warning-modal-button'

/** Tells why a text that the player has just entered was refused. */
export const ProfanityWarningModal = registerModal(function ProfanityWarningModal({
  onClose,
}: {
  onClose: () => void
}) {
  const { t } = useLocalization('ProfanityWarningModalRoute')
  return (
    <Modal defaultFocusAlias={CLOSE_ALIAS}>
      <Modal.Header onClose={onClose}>{t('.title')}</Modal.Header>
      <Modal.Content>
        <Modal.Text center narrationText={t('.body')}>
          {t('.body')}
        </Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadAlias={CLOSE_ALIAS}
          autofocus
          delayedClick
          onClick={onClose}
          inputLegend={t('.close')}
        >
          {t('.close')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})
