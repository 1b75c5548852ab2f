import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { NarrationContext } from '@pallix/narrator'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { inboxSharedFacet, type InboxMessage } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { MessageModal } from '../../../components/MessageModal'
import { messageTelemetryDetails } from './messageState'

/** Asks before a message is deleted: the one whose button was pressed, whatever the list does since. */
export const DeleteInboxMessageModal = registerModal(function DeleteInboxMessage({
  item,
}: {
  item: InboxMessage
}) {
  const { t } = useLocalization('InboxRoute.deleteConfirmation')
  const reportButton = useButtonTelemetry()
  const close = useCloseThisModal()
  const confirm = useFacetCallback(
    (inbox) => () => {
      inbox.deleteNotification(item.instanceId)
      reportButton({
        screen: 'Inbox',
        button: 'MessageAction_Delete',
        details: messageTelemetryDetails(item),
      })
      close()
    },
    [item, reportButton, close],
    [useSharedFacet(inboxSharedFacet)],
  )
  return (
    <NarrationContext text={item.title}>
      <MessageModal
        title={t('.header')}
        text={t('.dialogText')}
        buttons={[
          {
            label: t('.deleteConfirm'),
            variant: 'destructive',
            gamepadAlias: 'delete-inbox-message-confirm',
            onClick: confirm,
          },
          { label: t('.cancel'), onClick: close },
        ]}
        onClose={close}
      />
    </NarrationContext>
  )
})
