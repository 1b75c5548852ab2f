/*
 * Asks for a reason and a free message, and lets the report be sent only when a reason is settled
 * and the attestation is ticked. Reason and message are owned by the caller and come in as facets
 * with their setters; only the tick is kept here. The list of reasons is read straight from the
 * shared report facet.
 */
import { useLocalization } from '@pallix/localization'
import { Modal } from '@pallix/ui'
import {
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { playerReportFacet } from '@vanilla/engine'
import { VanillaTextField } from '../../components/VanillaTextField'
import { OptionDropdown } from './OptionDropdown'
import { FIRST_FOCUS_ALIAS, StepButton } from './StepButton'
import { NONE } from './useReport'

export interface ReasonInputAndSubmissionProps {
  gamertag: Facet<string>
  /**
   * The reason that would be sent, or `NONE`. It may differ from the last pick, since `useReport`
   * checks it against the options on offer.
   */
  reportReason: Facet<number>
  reportMessage: Facet<string>
  onChangeReportReason: (reason: number) => void
  onChangeReportMessage: (message: string) => void
  onClickSendReport: () => void
}

/** Why the player is reported. The report goes out once its writer stands by it. */
export function ReasonInputAndSubmission({
  gamertag,
  reportReason,
  reportMessage,
  onChangeReportReason,
  onChangeReportMessage,
  onClickSendReport,
}: ReasonInputAndSubmissionProps) {
  const { t } = useLocalization('ReportPlayerRoute')
  // Starts unticked whenever this step is mounted, so an earlier tick is not carried over.
  const [isAttested, setIsAttested] = useFacetState(false)
  const options = useFacetMap(
    ({ reportReasonOptions }) => reportReasonOptions,
    [],
    [useSharedFacet(playerReportFacet)],
  )
  const question = useFacetMap((name) => t('.whyReport', [name]), [t], [gamertag])
  // With exactly one reason the dropdown is disabled and the text field takes the first focus
  // instead. An empty list does not count here, but then the reason is `NONE` and the button stays
  // disabled.
  const hasNoChoice = useFacetMap(({ length }) => length === 1, [], [options])
  return (
    <>
      <Modal.Content>
        <OptionDropdown
          question={question}
          options={options}
          value={reportReason}
          onChange={onChangeReportReason}
          disabled={hasNoChoice}
        />
        <VanillaTextField
          spokenLabel={question}
          gamepadAlias={useFacetUnwrap(hasNoChoice) === true ? FIRST_FOCUS_ALIAS : undefined}
          rows={4}
          maxLength={500}
          value={reportMessage}
          onChange={onChangeReportMessage}
        />
      </Modal.Content>
      <Modal.Buttons
        header={
          <Modal.Checkbox
            title={t('.attestation')}
            value={isAttested}
            onChange={setIsAttested}
            waitsToBeRead
          />
        }
      >
        <StepButton
          waitsToBeRead
          onClick={onClickSendReport}
          disabled={useFacetMap(
            (reason, isAttested) => reason === NONE || !isAttested,
            [],
            [reportReason, isAttested],
          )}
        >
          {t('.report')}
        </StepButton>
      </Modal.Buttons>
    </>
  )
}
