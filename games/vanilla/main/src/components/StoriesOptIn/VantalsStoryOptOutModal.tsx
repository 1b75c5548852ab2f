/*
 * Registers a dialog in which the player confirms or cancels opting out. Its text is one fixed
 * line followed by those of `useConsequences`, picked by whether the player had opted in and
 * whether they own the server. Nothing is saved here: the buttons only report the choice to the
 * callbacks.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { useFacetUnwrap, type Facet } from '@pallix/vessa'
import { vantalsCollection } from '@vanilla/tokens'
import { MessageModal } from '../MessageModal'

export interface VantalsStoryOptOutModalProps {
  /** Whether the player leaves the stories, or only stays out of them. */
  isAlreadyOptedIn: boolean
  /** The owner decides for the whole server. */
  isOwner: Facet<boolean>
  /** Hides the dialog. */
  onClose: () => void
  onOptOutCompleted: () => void
  /**
   * Called by the cancel button only. `MessageModal` itself is given `onClose` alone.
   */
  onOptOutCancelled: () => void
}

/** Has the player confirm that they want no stories. */
export const VantalsStoryOptOutModal = registerModal(function VantalsStoryOptOutModal({
  isAlreadyOptedIn,
  isOwner,
  onClose,
  onOptOutCompleted,
  onOptOutCancelled,
}: VantalsStoryOptOutModalProps) {
  const { t } = useLocalization('VantalsStories.OptOutModal')
  const { t: tStories } = useLocalization('VantalsStories')
  // Only a plain `true` counts as owner; whatever else the unwrapping returns leads to the
  // member's texts.
  const consequences = useConsequences(isAlreadyOptedIn, useFacetUnwrap(isOwner) === true)
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <MessageModal
        title={t('.title')}
        text={[t('.optInLater'), ...consequences]}
        onClose={onClose}
        buttons={[
          {
            label: t('.confirm'),
            variant: 'primary',
            inputLegend: tStories('.select'),
            narrationSuffix: t('.enumeration', ['1', '2']),
            gamepadAlias: 'Opt-Out-Button',
            waitsToBeRead: true,
            // `onClose` comes first, so `onOptOutCompleted` can count on it having run. The cancel
            // button keeps the same order.
            onClick: () => {
              onClose()
              onOptOutCompleted()
            },
          },
          {
            label: t('.cancel'),
            inputLegend: tStories('.select'),
            narrationSuffix: t('.enumeration', ['2', '2']),
            onClick: () => {
              onClose()
              onOptOutCancelled()
            },
          },
        ]}
      />
    </SemanticTokensProvider>
  )
})

/**
 * Leaving takes its texts from the settings' keys, staying out from the dialog's own. Staying out
 * gives an owner two paragraphs and a member one, so with the fixed line the dialog has three or
 * two.
 */
function useConsequences(isAlreadyOptedIn: boolean, isOwner: boolean): readonly string[] {
  const { t } = useLocalization('VantalsStories.OptOutModal')
  const { t: tSettings } = useLocalization('VantalsStories.settings.OptOutModal')
  if (isAlreadyOptedIn) {
    return [
      isOwner ? tSettings('.vantalOwner.message') : tSettings('.vantalMember.message'),
      tSettings('.message'),
    ]
  }
  return isOwner
    ? [t('.vantalOwner.message.para.1'), t('.vantalOwner.message.para.2')]
    : [t('.vantalMember.message')]
}
