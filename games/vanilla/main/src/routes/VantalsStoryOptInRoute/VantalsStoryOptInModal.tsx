/*
 * Shows a message with a single button, dressed in the colours and sounds of the hosted-server
 * service. Pressing the button closes the dialog and then passes control to the caller, which
 * decides where to go next.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { vantalsCollection } from '@vanilla/tokens'
import { MessageModal } from '../../components/MessageModal'

export interface VantalsStoryOptInModalProps {
  /** Called once the dialog is gone. */
  onOptInCompleted: () => void
}

/** Welcomes the player to the stories. */
export const VantalsStoryOptInModal = registerModal(function VantalsStoryOptInModal({
  onOptInCompleted,
}: VantalsStoryOptInModalProps) {
  const { t } = useLocalization('VantalsStories.OptInModal')
  // The select legend sits one level above the dialog's own texts, hence a second translator.
  const { t: tStories } = useLocalization('VantalsStories')
  const closeThis = useCloseThisModal()
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <MessageModal
        title={t('.title')}
        text={t('.message')}
        buttons={[
          {
            label: t('.openStoriesButton'),
            variant: 'primary',
            inputLegend: tStories('.select'),
            gamepadAlias: 'Open-Vantals-Stories-Button',
            onClick: () => {
              // Closing comes first because the callback may navigate away, as openStories in
              // OptInOutcome does.
              closeThis()
              onOptInCompleted()
            },
          },
        ]}
      />
    </SemanticTokensProvider>
  )
})
