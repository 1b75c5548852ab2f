/*
 * Offers a way to change the skin or to close the dialog. Both callbacks come from whoever opens
 * it, and either choice ends in onClose.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { MessageModal } from '../MessageModal'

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
  // The change is started before the dialog is told to close, so onChangeSkin runs while the
  // dialog's owner still has it open.
  const changeSkin = () => {
    onChangeSkin()
    onClose()
  }
  // Only a missing text falls back to the translated one; an empty string would be shown as it is.
  return (
    <MessageModal
      title={t('.title')}
      text={text ?? t('.body')}
      center
      buttons={[
        {
          label: t('.changeSkin'),
          variant: 'primary',
          gamepadAlias: 'non-multiplayer-skin-modal-button',
          onClick: changeSkin,
        },
        { label: t('.close'), onClick: onClose },
      ]}
      onClose={onClose}
    />
  )
})
