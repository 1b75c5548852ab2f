import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { Button } from '../Button'
import { Modal } from '../Modal'

export interface ErrorModalProps {
  /** Only while developing: players are told nothing more than that the page goes back. */
  errorMessage?: string
  onDismiss: () => void
}

/**
 * Stands in for a page after one of its screens has failed. Router, focus tree, narration and modal
 * manager have gone with the screen, so nothing in here may need them, and without a message the
 * dialog leaves by itself.
 */
export function ErrorModal({ errorMessage, onDismiss }: ErrorModalProps) {
  const { t } = useLocalization('ErrorModal')
  const title = t('.title')
  const text = errorMessage || t('.goingBack')
  return (
    <Modal>
      <Modal.Header>{title}</Modal.Header>
      <Modal.Content>
        <Modal.Text gamepadIndex={0} narrationText={joinNarration(title, text)}>
          {text}
        </Modal.Text>
      </Modal.Content>
      {errorMessage && (
        <Modal.Buttons>
          <Button
            variant="primary"
            gamepadIndex={0}
            autofocus
            inputLegend={t('.goBack')}
            onClick={onDismiss}
          >
            {t('.goBack')}
          </Button>
        </Modal.Buttons>
      )}
    </Modal>
  )
}
