import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { MessageModal } from '../MessageModal'

export interface MobileDataBlockedModalProps {
  /** Joins, with mobile data allowed this once. */
  joinServer: () => void
  /** Takes the dialog away. */
  onClose: () => void
}

/** Comes before a join that would cost the player mobile data. */
export const MobileDataBlockedModal = registerModal(function MobileDataBlockedModal({
  joinServer,
  onClose,
}: MobileDataBlockedModalProps) {
  const { t } = useLocalization('MobileDataBlockedModal')
  const { push } = useRouterAPI()
  return (
    <MessageModal
      title={t('.title')}
      text={[t('.onlyWifi'), t('.costWarning')]}
      buttons={[
        {
          label: t('.changeSettings'),
          variant: 'primary',
          gamepadAlias: 'backButton',
          // Or a double press on "Join" would lead to the settings.
          waitsToBeRead: true,
          delayedClick: true,
          onClick: () => {
            onClose()
            push('/settings/general')
          },
        },
        {
          label: t('.playOnceWithData'),
          waitsToBeRead: true,
          delayedClick: true,
          onClick: () => {
            // In this order: closing can clear the state of the join, and with it one that has just begun.
            onClose()
            joinServer()
          },
        },
      ]}
      onClose={onClose}
    />
  )
})
