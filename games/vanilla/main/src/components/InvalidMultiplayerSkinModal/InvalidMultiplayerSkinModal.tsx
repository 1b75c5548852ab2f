import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'

const CHANGE_ALIAS = 'non-multiplayer-skin-modal-button'

export interface InvalidMultiplayerSkinModalProps {
  onClose: () => void
  onChangeSkin: () => void
  /** Takes the place of the usual text. */
  text?: string
}

/** The player's skin can't be shown to players on other devices. */
export const InvalidMultiplayerSkinModal = registerModal(function InvalidMultiplayerSkinModal({
  onClose,
  onChangeSkin,
  text,
}: InvalidMultiplayerSkinModalProps) {
  const { t } = useLocalization('JoinVantalsServerError.invalidMultiplayerSkin')
  const body = text ?? t('.body')
  const changeSkin = () => {
    onChangeSkin()
    onClose()
  }
  return (
    <Modal defaultFocusAlias={CHANGE_ALIAS}>
      <Modal.Header onClose={onClose}>{t('.title')}</Modal.Header>
      <Modal.Content>
        <Modal.Text center narrationText={body}>
          {body}
        </Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadAlias={CHANGE_ALIAS}
          onClick={changeSkin}
          inputLegend={t('.changeSkin')}
        >
          {t('.changeSkin')}
        </Button>
        <Button onClick={onClose} inputLegend={t('.close')}>
          {t('.close')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})
