/*
 * Asks for confirmation before joining another world, with one button to go on and one to stay. It
 * only reports the choice and doesn't hide itself, so whoever shows it has to close it in both
 * callbacks.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { MessageModal } from '../../../components/MessageModal'

interface JoinServerWarningProps {
  onContinue: () => void
  /**
   * Serves the cancel button as well as closing the dialog by other means, so both have the same
   * outcome.
   */
  onClose: () => void
}

/** For hosts: their own world closes for everybody in it when they join another one. */
export const JoinServerWarningModal = registerModal(function JoinServerWarning({
  onContinue,
  onClose,
}: JoinServerWarningProps) {
  const { t } = useLocalization('JoinServerWarningModal')
  return (
    <MessageModal
      title={t('.title')}
      text={t('.text')}
      onClose={onClose}
      buttons={[
        {
          label: t('.continue'),
          variant: 'primary',
          waitsToBeRead: true,
          onClick: onContinue,
        },
        { label: t('.cancel'), gamepadAlias: 'join-server-warning-stay', onClick: onClose },
      ]}
    />
  )
})
