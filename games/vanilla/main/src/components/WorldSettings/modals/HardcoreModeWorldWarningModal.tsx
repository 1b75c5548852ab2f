/*
 * Asks for confirmation before a hardcore world is created, and lets the player silence the
 * question for good. The tick is kept in local state and reaches the shared
 * `notificationOptionsFacet` only when the player goes on to create the world. Both ways out run
 * `onCancel`; creating runs `onSubmit` after it.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { IconHeartWhite } from '@pallix/ui-icons'
import { useFacetCallback, useFacetState, useSharedFacetPropSetter } from '@pallix/vessa'
import { notificationOptionsFacet } from '@vanilla/engine'
import { MessageModal } from '../../MessageModal'

export interface HardcoreModeWorldWarningModalProps {
  /** Creates the world, in the way that the player had chosen. */
  onSubmit: () => void
  onCancel: () => void
}

/** Before a world is created that ends with its player. */
export const HardcoreModeWorldWarningModal = registerModal(function HardcoreModeWorldWarningModal({
  onSubmit,
  onCancel,
}: HardcoreModeWorldWarningModalProps) {
  const { t } = useLocalization('CreateNewWorld.hardcoreModeWorldModal')
  const [isDismissed, setIsDismissed] = useFacetState(false)
  const silence = useSharedFacetPropSetter(notificationOptionsFacet, 'doNotShowHardcoreModeWarning')
  const createWorld = useFacetCallback(
    (isDismissed) => () => {
      // Going back after ticking the box stores nothing, so the question will come again. An empty
      // box doesn't write false either; it leaves the option as it is.
      if (isDismissed) silence(true)
      // The handler that goes back also ends the question here. It comes before `onSubmit`, so
      // that it can't undo anything that the creation brings up.
      onCancel()
      onSubmit()
    },
    [silence, onCancel, onSubmit],
    [isDismissed],
  )
  return (
    <MessageModal
      title={t('.title')}
      text={t('.body')}
      aboveButtons={
        <Modal.Checkbox
          title={t('.doNotShowAgain')}
          value={isDismissed}
          onChange={setIsDismissed}
        />
      }
      buttons={[
        {
          label: t('.createWorld'),
          variant: 'primary',
          Icon: IconHeartWhite,
          gamepadAlias: 'hardcore-mode-world-warning-modal-play',
          delayedClick: true,
          onClick: createWorld,
        },
        { label: t('.goBack'), delayedClick: true, onClick: onCancel },
      ]}
      onClose={onCancel}
    >
      <Modal.OrderedList items={[t('.bodyListItem1'), t('.bodyListItem2'), t('.bodyListItem3')]} />
    </MessageModal>
  )
})
