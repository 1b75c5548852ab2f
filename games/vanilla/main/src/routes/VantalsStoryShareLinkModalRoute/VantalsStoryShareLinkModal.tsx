/*
 * Offers two buttons, one to play and one to open the stories, and passes each press straight to
 * the caller. It holds no state and does not close itself, so visibility is the caller's business.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { vantalsCollection } from '@vanilla/tokens'
import { MessageModal } from '../../components/MessageModal'

export interface VantalsStoryShareLinkModalProps {
  /**
   * Each callback has to hide the dialog itself, as both handlers in
   * VantalsStoryShareLinkModalRoute do through question.hide.
   */
  playNow: () => void
  openStories: () => void
}

/** Asks what the player wants of the hosted server whose link they have followed. */
export const VantalsStoryShareLinkModal = registerModal(function VantalsStoryShareLinkModal({
  playNow,
  openStories,
}: VantalsStoryShareLinkModalProps) {
  const { t } = useLocalization('VantalsStories.ShareLink')
  // Both buttons share the select legend, which is kept one level above this dialog's own texts.
  const { t: tStories } = useLocalization('VantalsStories')
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <MessageModal
        title={t('.title')}
        text={t('.message')}
        buttons={[
          {
            label: t('.playNow'),
            variant: 'primary',
            inputLegend: tStories('.select'),
            gamepadAlias: 'Play-Vantals-Button',
            onClick: playNow,
          },
          { label: t('.openStories'), inputLegend: tStories('.select'), onClick: openStories },
        ]}
      />
    </SemanticTokensProvider>
  )
})
