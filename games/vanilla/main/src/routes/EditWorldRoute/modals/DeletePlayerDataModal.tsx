/*
 * Shows a dialog with two ways to clear player data, one that includes the local user and one that
 * skips them. Either button hands its type to the `clearPlayerData` callback and then closes the
 * dialog. Closing it in another way, or pressing the overlay, clears nothing.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { ClearPlayerDataType } from '@vanilla/engine'
import { MessageModal } from '../../../components/MessageModal'

export interface DeletePlayerDataModalProps {
  clearPlayerData?: (type: ClearPlayerDataType) => void
  closeModal: () => void
}

/** Asks whose belongings and places in the world are to be forgotten. */
export const DeletePlayerDataModal = registerModal(function DeletePlayerDataModal({
  clearPlayerData,
  closeModal,
}: DeletePlayerDataModalProps) {
  const { t } = useLocalization('EditWorld.clearPlayerDataModal')
  // Called with a type while rendering, it returns the handler for the press, so nothing is
  // cleared by the render itself.
  const clear = (type: ClearPlayerDataType) => () => {
    clearPlayerData?.(type)
    closeModal()
  }
  return (
    <MessageModal
      title={t('.title')}
      text={[t('.descriptionOne'), t('.descriptionTwo')]}
      center
      buttons={[
        {
          label: t('.allButton'),
          waitsToBeRead: true,
          onClick: clear(ClearPlayerDataType.IncludeLocalUser),
        },
        {
          label: t('.keepButton'),
          // The one that takes less has the focus.
          gamepadAlias: 'delete-player-data-modal-keep',
          waitsToBeRead: true,
          onClick: clear(ClearPlayerDataType.SkipLocalUser),
        },
      ]}
      onClose={closeModal}
      onOverlayClick={closeModal}
    />
  )
})
