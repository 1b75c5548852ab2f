/*
 * Asks before the read messages are deleted. Confirming deletes them, reports the press and
 * closes; cancelling goes straight to onClose, so it neither deletes nor reports.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { inboxSharedFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { MessageModal } from '../../components/MessageModal'

export const DeleteReadMessagesModal = registerModal(function DeleteReadMessagesModal({
  onClose,
}: {
  /**
   * Visibility belongs to the caller: this has to hide the dialog, which does not hide itself.
   */
  onClose: () => void
}) {
  const { t } = useLocalization('InboxSettingsRoute.deleteReadConfirmation')
  const reportButton = useButtonTelemetry()
  const confirm = useFacetCallback(
    (inbox) => () => {
      // The deletion comes first: should it throw, nothing is reported and the dialog stays open.
      inbox.deleteAllRead()
      reportButton({ screen: 'Inbox', button: 'DeleteAllRead' })
      onClose()
    },
    [reportButton, onClose],
    [useSharedFacet(inboxSharedFacet)],
  )
  return (
    <MessageModal
      title={t('.header')}
      text={t('.dialogText')}
      buttons={[
        {
          label: t('.deleteConfirm'),
          variant: 'destructive',
          gamepadAlias: 'delete-read-inbox-message-confirm',
          onClick: confirm,
        },
        { label: t('.cancel'), onClick: onClose },
      ]}
      onClose={onClose}
    />
  )
})
