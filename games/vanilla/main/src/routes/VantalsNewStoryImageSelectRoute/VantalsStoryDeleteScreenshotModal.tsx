/*
 * Asks for confirmation before marked screenshots are deleted, in wording that fits one or
 * several. It deletes nothing itself: its two buttons call the callbacks of whoever mounted it.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useFacetUnwrap, type FacetProp } from '@pallix/vessa'
import { MessageModal } from '../../components/MessageModal'

/**
 * The delete button calls onDelete alone and the other onClose alone, so neither callback may
 * count on the other having run.
 */
export interface VantalsStoryDeleteScreenshotModalProps {
  onClose: () => void
  onDelete: () => void
  numberOfScreenshots: FacetProp<number>
}

/** Asks before files are gone for good. Only its buttons lead out. */
export const VantalsStoryDeleteScreenshotModal = registerModal(
  function VantalsStoryDeleteScreenshotModal({
    onClose,
    onDelete,
    numberOfScreenshots,
  }: VantalsStoryDeleteScreenshotModalProps) {
    const { t } = useLocalization('VantalsStories.DeleteScreenshotsModal')
    const inputLegend = useLocalization('VantalsStories').t('.select')
    const count = useFacetUnwrap(numberOfScreenshots)
    // The unwrapped facet may have no value yet, hence the check for a number before comparing. No
    // value, 0 and 1 all give the single texts, which take no number; 3 gives the plural title
    // with '3'.
    const isMany = typeof count === 'number' && count > 1
    return (
      <MessageModal
        title={isMany ? t('.title.plural', [String(count)]) : t('.title.single')}
        text={t(isMany ? '.message.plural' : '.message.single')}
        center
        buttons={[
          {
            label: t(isMany ? '.buttonLabel.plural' : '.buttonLabel.single'),
            variant: 'destructive',
            inputLegend,
            gamepadAlias: 'Delete-Screenshot-Button',
            onClick: onDelete,
          },
          {
            label: t('.goBack'),
            variant: 'secondary',
            inputLegend,
            onClick: onClose,
          },
        ]}
      />
    )
  },
)
