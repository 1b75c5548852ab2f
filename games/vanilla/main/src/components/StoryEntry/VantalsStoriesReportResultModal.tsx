/*
 * Shows one dialog in two wordings, for a report that succeeded or failed. The status is reduced
 * to `hasArrived`, and title, text and narration are all mapped from that, so they can't disagree.
 * The button and the dialog's own closing both just call `onClose`.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { joinNarration } from '@pallix/narrator'
import { NO_VALUE, useFacetMap, type Facet } from '@pallix/vessa'
import { PostStatus } from '@vanilla/engine'
import { MessageModal } from '../MessageModal'

export interface VantalsStoriesReportResultModalProps {
  /** How the report has ended. */
  reportStatus: Facet<PostStatus>
  onClose: () => void
}

/** Tells whether a report about a post or a comment has arrived. */
export const VantalsStoriesReportResultModal = registerModal(
  function VantalsStoriesReportResultModal({
    reportStatus,
    onClose,
  }: VantalsStoriesReportResultModalProps) {
    // Apart from `Idle`, whatever isn't `Success` reads as failure, `InProgress` and `RateLimit`
    // included. Whoever mounts the dialog has to hold those back, as `EntryOutcomes` does.
    const { t } = useLocalization('VantalsStories.ReportResultModal')
    // Closing clears the status; until the dialog has gone it says what it said.
    const hasArrived = useFacetMap(
      (status) => (status === PostStatus.Idle ? NO_VALUE : status === PostStatus.Success),
      [],
      [reportStatus],
    )
    // Goes through `hasArrived`, not the status, which would turn a success into the failure text
    // on closing.
    const text = useFacetMap(
      (hasArrived) => t(hasArrived ? '.text.success' : '.text.fail'),
      [t],
      [hasArrived],
    )
    return (
      <MessageModal
        title={useFacetMap(
          (hasArrived) => t(hasArrived ? '.title.success' : '.title.fail'),
          [t],
          [hasArrived],
        )}
        text={text}
        narrationText={useFacetMap((text) => joinNarration(t('.text.role'), text), [t], [text])}
        buttons={[
          {
            label: t('.button.close'),
            inputLegend: t('.button.inputLegend'),
            gamepadAlias: 'confirm-delete-story-modal',
            onClick: onClose,
          },
        ]}
        onClose={onClose}
      />
    )
  },
)
