/*
 * Registers a modal that names the message to the narrator and asks whether to delete it.
 * Confirming deletes it in the engine, reports the button and closes the modal, while cancelling
 * only calls onClose.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NarrationContext } from '@pallix/narrator'
import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { inboxSharedFacet, type InboxMessage } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { MessageModal } from '../../../components/MessageModal'
import { messageTelemetryDetails } from './messageState'

/**
 * The message comes as a facet, so the narrated title and the deletion both follow the value it
 * currently holds.
 */
interface DeleteInboxMessageProps {
  item: Facet<InboxMessage>
  onClose: () => void
}

/** Asks before a message is deleted. */
export const DeleteInboxMessageModal = registerModal(function DeleteInboxMessage({
  item,
  onClose,
}: DeleteInboxMessageProps) {
  const { t } = useLocalization('InboxRoute.deleteConfirmation')
  const reportButton = useButtonTelemetry()
  const confirm = useFacetCallback(
    (inbox, message) => () => {
      // The instance id names the message to the engine. The telemetry below reads the message
      // value that this callback already holds, so it needs no lookup in the inbox after the
      // deletion.
      inbox.deleteNotification(message.instanceId)
      reportButton({
        screen: 'Inbox',
        button: 'MessageAction_Delete',
        details: messageTelemetryDetails(message),
      })
      onClose()
    },
    [reportButton, onClose],
    [useSharedFacet(inboxSharedFacet), item],
  )
  // The dialog's own text is translated without parameters, so the title reaches the narrator
  // through this context.
  return (
    <NarrationContext text={useFacetMap(({ title }) => title, [], [item])}>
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
          { label: t('.cancel'), onClick: onClose },
        ]}
        onClose={onClose}
      />
    </NarrationContext>
  )
})
