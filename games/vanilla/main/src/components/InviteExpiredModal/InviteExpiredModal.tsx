import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'
import { useFacetCallback, useSharedFacet, type Facet } from '@pallix/vessa'
import { inboxSharedFacet, InvitationStatus, type InboxMessage } from '@vanilla/engine'

const OK_ALIAS = 'invite-expired-modal-ok'

export interface InviteExpiredModalProps {
  /** The invitation. */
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
    <Modal defaultFocusAlias={OK_ALIAS}>
      <Modal.Header>{t('.header')}</Modal.Header>
      <Modal.Content>
        <Modal.Text gamepadIndex={0} narrationText={t('.message')}>
          {t('.message')}
        </Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button gamepadAlias={OK_ALIAS} gamepadIndex={0} onClick={confirm} inputLegend={t('.ok')}>
          {t('.ok')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})
