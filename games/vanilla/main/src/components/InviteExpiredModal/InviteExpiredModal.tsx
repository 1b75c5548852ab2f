/*
 * Shows a message with one button, which marks the invitation as expired in the inbox and then
 * closes the dialog.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useFacetCallback, useSharedFacet, type Facet } from '@pallix/vessa'
import { inboxSharedFacet, InvitationStatus, type InboxMessage } from '@vanilla/engine'
import { MessageModal } from '../MessageModal'

export interface InviteExpiredModalProps {
  /**
   * Only the id is needed, so a whole message or any smaller object that has it will do.
   */
  item: Facet<Pick<InboxMessage, 'instanceId'>>
  /** Takes the dialog away. */
  onClose: () => void
}

/** The player has accepted an invitation that no longer holds. OK is the only way out. */
export const InviteExpiredModal = registerModal(function InviteExpiredModal({
  item,
  onClose,
}: InviteExpiredModalProps) {
  const { t } = useLocalization('Vantals.InviteExpiredModals')
  // Inbox and id are read from facets at the time of the click, so the status is set on the
  // invitation that item holds then.
  const confirm = useFacetCallback(
    (inbox, { instanceId }) =>
      () => {
        inbox.setInvitationStatus(instanceId, InvitationStatus.EXPIRED)
        onClose()
      },
    [onClose],
    [useSharedFacet(inboxSharedFacet), item],
  )
  return (
    <MessageModal
      title={t('.header')}
      text={t('.message')}
      buttons={[{ label: t('.ok'), gamepadAlias: 'invite-expired-modal-ok', onClick: confirm }]}
    />
  )
})
