/*
 * Shows a title and a description while the player waits, with no button or close handler of its
 * own; both texts may be facets, so they can change while the modal is up.
 */
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import type { FacetProp } from '@pallix/vessa'
import { WaitingModal } from '@vanilla/ui'

export interface InProgressModalProps {
  title: FacetProp<string>
  description: FacetProp<string>
}

/** Up while the game does something that the player can only wait for. */
export const InProgressModal = registerModal(function InProgressModal({
  title,
  description,
}: InProgressModalProps) {
  return (
    <WaitingModal
      title={title}
      contentAlias="in-progress-modal-content"
      closeAlias="in-progress-modal-close"
    >
      <Modal.Text center narrationText={description}>
        {description}
      </Modal.Text>
    </WaitingModal>
  )
})
