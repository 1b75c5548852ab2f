/*
 * Asks what to do with edits when the player is about to leave the server form. Both answers close
 * the modal first and then call the caller's handler, while dismissing the modal calls onClose
 * alone. The caller picks the wording through localization, which selects the translation scope.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { MessageModal } from '../../components/MessageModal'

export interface UnsavedChangesModalProps {
  /** The texts: a new server can't be saved from here. */
  localization?: 'unsavedChanges' | 'unsavedAddChanges'
  /** Left out, the player only goes back to the form. */
  onSaveChanges?: () => void
  onDiscardChanges: () => void
  onClose: () => void
}

export const UnsavedChangesModal = registerModal(function UnsavedChangesModal({
  localization = 'unsavedChanges',
  onSaveChanges,
  onDiscardChanges,
  onClose,
}: UnsavedChangesModalProps) {
  const { t } = useLocalization(`PlayScreen.serverTab.${localization}`)
  return (
    <MessageModal
      title={t('.title')}
      text={t('.message')}
      center
      buttons={[
        {
          label: t('.discardChangesButton'),
          inputLegend: t('.discardChangesButtonInputLegend'),
          gamepadAlias: 'save-button-unsaved-changes-server-modal',
          waitsToBeRead: true,
          // Closing comes before the handler, so that a handler which navigates away does not
          // leave the modal open behind it.
          onClick: () => {
            onClose()
            onDiscardChanges()
          },
        },
        {
          label: t('.saveChangesButton'),
          inputLegend: t('.saveChangesButtonInputLegend'),
          variant: 'primary',
          // Same order as for discarding. Without onSaveChanges the optional call does nothing,
          // and closing is the whole effect.
          onClick: () => {
            onClose()
            onSaveChanges?.()
          },
        },
      ]}
      onClose={onClose}
    />
  )
})
