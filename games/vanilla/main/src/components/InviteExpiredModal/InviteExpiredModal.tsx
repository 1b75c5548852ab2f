import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { inboxSharedFacet, InvitationStatus, type InboxMessage } from '@vanilla/engine'
import { MessageModal } from '../MessageModal'

export interface InviteExpiredModalProps {
  instanceId: InboxMessage['instanceId']
  /** Takes the dialog away. */
  onClose: () => void
}

/** The player has accepted an invitation that no longer holds. OK is the only way out. */
export const InviteExpiredModal = registerModal(function InviteExpiredModal({
  instanceId,
  onClose,
}: InviteExpiredModalProps) {
  const { t } = useLocalization('Vantals.InviteExpiredModals')
  const confirm = useFacetCallback(
    (inbox) => () => {
      inbox.setInvitationStatus(instanceId, InvitationStatus.EXPIRED)
      onClose()
    },
    [instanceId, onClose],
    [useSharedFacet(inboxSharedFacet)],
  )
  return (
    <MessageModal
      title={t('.header')}
      text={t('.message')}
      buttons={[{ label: t('.ok'), gamepadAlias: 'invite-expired-modal-ok', onClick: confirm }]}
    />
  )
})
