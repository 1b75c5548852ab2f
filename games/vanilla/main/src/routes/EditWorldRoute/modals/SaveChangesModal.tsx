/*
 * Asks whether changed settings are to be saved or discarded and passes the answer on through the
 * callbacks it is given. The dialog does neither of the two itself, but it does settle the
 * telemetry: saving reports the gathered options, discarding forgets them, and both report the
 * button. Dismissing it calls `closeModal` alone, so no choice is made.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useButtonTelemetry } from '@vanilla/ui'
import { MessageModal } from '../../../components/MessageModal'
import { SCREEN, useForgetOptions, useReportOptions } from '../telemetry'

export interface SaveChangesModalProps {
  saveChanges: () => void
  discardChanges: () => void
  closeModal: () => void
}

/** Asks what is to become of changed settings, before something that needs an answer. */
export const SaveChangesModal = registerModal(function SaveChangesModal({
  saveChanges,
  discardChanges,
  closeModal,
}: SaveChangesModalProps) {
  const { t } = useLocalization('EditWorld.saveChangesModal')
  const reportButton = useButtonTelemetry()
  const reportOptions = useReportOptions()
  const forgetOptions = useForgetOptions()
  return (
    <MessageModal
      title={t('.title')}
      text={t('.message')}
      buttons={[
        {
          label: t('.save'),
          inputLegend: t('.saveInputLegend'),
          variant: 'primary',
          gamepadAlias: 'save-changes-modal-continue',
          // Closing comes before the choice here and after it in the other button. Both orders
          // work with `useSaveQuestion`, whose close puts off its answer to a microtask, when the
          // choice of this press has been made.
          onClick: () => {
            closeModal()
            saveChanges()
            reportOptions()
            reportButton({ screen: SCREEN, button: 'SaveChanges' })
          },
        },
        {
          label: t('.discard'),
          inputLegend: t('.discardInputLegend'),
          waitsToBeRead: true,
          onClick: () => {
            discardChanges()
            closeModal()
            forgetOptions()
            reportButton({ screen: SCREEN, button: 'DiscardChanges' })
          },
        },
      ]}
      onClose={closeModal}
      onOverlayClick={closeModal}
    />
  )
})
