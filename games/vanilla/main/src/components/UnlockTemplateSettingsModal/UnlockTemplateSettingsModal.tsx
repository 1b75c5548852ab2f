import { ButtonType, LandmarkShortcut, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'

const KEEP_ALIAS = 'pop-up-modal-keepSettings'

export interface UnlockTemplateSettingsModalProps {
  onUnlockTemplateSettings: () => void
  /** What takes the focus afterwards: the link that opened the dialog goes with the lock. */
  mainButtonAlias?: string
}

/** The settings of some templates are meant to stay as they are; the player can change them all the same. */
export const UnlockTemplateSettingsModal = registerModal(function UnlockTemplateSettingsModal({
  onUnlockTemplateSettings,
  mainButtonAlias,
}: UnlockTemplateSettingsModalProps) {
  const { t } = useLocalization('CreateNewWorld')
  const close = useCloseThisModal()
  const setFocusedId = useSetFocusedId()
  const keepSettings = t('.unlockSettingsModal.keepSettings')
  const message = t('.unlockSettingsModal.message')
  const unlock = () => {
    onUnlockTemplateSettings()
    close()
    if (mainButtonAlias) setFocusedId(mainButtonAlias)
  }
  return (
    <Modal defaultFocusAlias={KEEP_ALIAS}>
      <Modal.Header onClose={close}>{t('.unlockSettingsModal.title')}</Modal.Header>
      <Modal.Content>
        <Modal.Text center gamepadIndex={0} narrationText={message}>
          {message}
        </Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadAlias={KEEP_ALIAS}
          onClick={close}
          inputLegend={keepSettings}
        >
          {keepSettings}
        </Button>
        <Button
          gamepadAlias="pop-up-modal-unlockSettings"
          waitsToBeRead
          onClick={unlock}
          inputLegend={t('.unlockSettingsModal.unlock')}
        >
          {t('.unlockSettingsModal.unlock')}
        </Button>
      </Modal.Buttons>
      {/* After the header, whose own B it replaces: the legend says what B does here. */}
      <LandmarkShortcut
        options={{ button: ButtonType.B, inputLegend: keepSettings }}
        onClick={close}
      />
    </Modal>
  )
})
