/*
 * Shows a waiting dialog, registered with the modal manager, whose title and single line of text
 * come from one localization namespace. The narrator is given the same text that is drawn.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { WaitingModal } from '@vanilla/ui'

/** Up while the game writes a world into a file. */
export const ExportingWorldModal = registerModal(function ExportingWorldModal() {
  const { t } = useLocalization('EditWorld.exportingWorldModal')
  return (
    <WaitingModal
      title={t('.title')}
      contentAlias="exporting-world-modal-content"
      closeAlias="exporting-world-modal-close"
    >
      <Modal.Text center narrationText={t('.content')}>
        {t('.content')}
      </Modal.Text>
    </WaitingModal>
  )
})
