/*
 * Draws a message with a single button and keeps no state of its own. The button and the dialog's
 * own closing both call onClose, so whoever mounts it has to take it away.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { MessageModal } from '../MessageModal'

/** Tells why a text that the player has just entered was refused. */
export const ProfanityWarningModal = registerModal(function ProfanityWarningModal({
  onClose,
}: {
  onClose: () => void
}) {
  const { t } = useLocalization('ProfanityWarningModalRoute')
  return (
    <MessageModal
      title={t('.title')}
      text={t('.body')}
      center
      buttons={[
        {
          label: t('.close'),
          variant: 'primary',
          gamepadAlias: 'profanity-warning-modal-button',
          delayedClick: true,
          onClick: onClose,
        },
      ]}
      onClose={onClose}
    />
  )
})
