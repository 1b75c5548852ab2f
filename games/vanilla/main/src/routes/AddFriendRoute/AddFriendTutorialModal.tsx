/*
 * Shows a message with a checkbox and a close button, and remembers the player's wish not to see
 * it again. The tick stays in local state until the dialog is closed; then `close` writes the
 * option, calls `onClose` and reports the button, in that order.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { useFacetCallback, useFacetState, useSharedFacetPropSetter } from '@pallix/vessa'
import { notificationOptionsFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { MessageModal } from '../../components/MessageModal'
import { SCREEN_TELEMETRY_NAME } from './playerLists'

/** Explains how friends are found. No screen opens it so far. */
export const AddFriendTutorialModal = registerModal(function AddFriendTutorialModal({
  onClose,
}: {
  onClose: () => void
}) {
  const { t } = useLocalization('AddFriendRoute.addFriendTutorialModal')
  const reportButton = useButtonTelemetry()
  // Ticking alone changes no game option, so a tick taken back before closing leaves no trace.
  const [isEnough, setIsEnough] = useFacetState(false)
  const silence = useSharedFacetPropSetter(
    notificationOptionsFacet,
    'doNotShowAddFriendTutorialMessage',
  )
  const close = useFacetCallback(
    (isEnough) => () => {
      // Without the tick the option is left as it was; false is never written here.
      if (isEnough) silence(true)
      onClose()
      reportButton({ screen: SCREEN_TELEMETRY_NAME, button: 'CloseTutorialModal' })
    },
    [silence, onClose, reportButton],
    [isEnough],
  )
  return (
    <MessageModal
      title={t('.title')}
      text={t('.body')}
      aboveButtons={
        <Modal.Checkbox title={t('.checkbox')} value={isEnough} onChange={setIsEnough} />
      }
      buttons={[{ label: t('.close'), variant: 'primary', onClick: close }]}
    />
  )
})
