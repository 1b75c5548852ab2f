import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { inboxSharedFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { MessageModal } from '../../components/MessageModal'

export const DeleteReadMessagesModal = registerModal(function DeleteReadMessagesModal() {
  const { t } = useLocalization('InboxSettingsRoute.deleteReadConfirmation')
  const reportButton = useButtonTelemetry()
  const close = useCloseThisModal()
  const confirm = useFacetCallback(
    (inbox) => () => {
      inbox.deleteAllRead()
      reportButton({ screen: 'Inbox', button: 'DeleteAllRead' })
      close()
    },
    [reportButton, close],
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
        { label: t('.cancel'), onClick: close },
      ]}
      onClose={close}
    />
  )
})
