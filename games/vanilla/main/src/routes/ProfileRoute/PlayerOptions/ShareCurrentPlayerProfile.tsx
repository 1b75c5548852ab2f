import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { ProfileCode, ShareButtons } from '../../../components/AddFriendSideMenuContent'

/** Shows the signed-in player what to hand to others, so that they find the profile. */
export function ShareCurrentPlayerProfile({ onClose }: { onClose: () => void }) {
  const { t } = useLocalization('ShareCurrentPlayerProfileModal')
  return (
    <Modal>
      <Modal.Header onClose={onClose}>{t('.title')}</Modal.Header>
      <Modal.Content>
        <ProfileCode />
      </Modal.Content>
      <Modal.Buttons>
        <ShareButtons horizontal />
      </Modal.Buttons>
    </Modal>
  )
}

export const ShareCurrentPlayerProfileModal = registerModal(ShareCurrentPlayerProfile)
