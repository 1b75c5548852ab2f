/*
 * Shows one step of a report at a time in a dialog, and hands that step the values and callbacks
 * it needs. The reported player comes from the route's query, and `useReport` decides which step
 * is next. Leaving, whether by the header, by cancelling a warning or after the confirmation, goes
 * through `goBack`. The steps hold no report data of their own; they read and change what
 * `useReport` keeps.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Modal } from '@pallix/ui'
import { Mount, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { AreaInput } from './AreaInput'
import { ChatSelection } from './ChatSelection'
import { FriendWarning, ReportConfirmation, ReportLimitWarning } from './messages'
import { ReasonInputAndSubmission } from './ReasonInputAndSubmission'
import { FIRST_FOCUS_ALIAS } from './StepButton'
import { useReport } from './useReport'
import { useReportedPlayer } from './useReportedPlayer'

/**
 * Tells the game of a player who has behaved badly: warnings first, then where it happened, what was
 * said in the chat, and why it is reported.
 */
export function ReportPlayerRoute() {
  const { t } = useLocalization('ReportPlayerRoute')
  const { goBack } = useRouterAPI()
  const player = useReportedPlayer()
  const gamertag = useFacetMap(({ gamertag }) => gamertag, [], [player])
  // Held here, above the `Modal` whose key changes with the step. A new step mounts a new dialog,
  // and state kept inside it would be lost on the way.
  const { step, ...report } = useReport(player)
  // Both warnings share one title. The other steps, and `Null` before the first of them, have the
  // usual one.
  const title = useFacetMap(
    (step, gamertag) =>
      step === 'FriendWarning' || step === 'ReportLimitWarning'
        ? t('.warningTitle', [gamertag])
        : t('.title', [gamertag]),
    [t],
    [step, gamertag],
  )
  // No `Mount` matches `Null`, so until `useReport` has picked a first step the dialog has a
  // header and no content. The conditions must match the names in `ReportPlayerModalState`.
  return (
    // Each step is a dialog of its own for the focus, and for those who listen.
    <Modal key={String(useFacetUnwrap(step))} defaultFocusAlias={FIRST_FOCUS_ALIAS}>
      <Modal.Header onClose={goBack}>{title}</Modal.Header>
      <Mount when={step} condition="FriendWarning">
        <FriendWarning gamertag={gamertag} onConfirm={report.checkLimit} onCancel={goBack} />
      </Mount>
      <Mount when={step} condition="ReportLimitWarning">
        <ReportLimitWarning onConfirm={report.start} onCancel={goBack} />
      </Mount>
      <Mount when={step} condition="ReportAreaInput">
        <AreaInput
          reportArea={report.area}
          onChangeReportArea={report.setArea}
          onConfirm={report.confirmArea}
        />
      </Mount>
      <Mount when={step} condition="ChatSelection">
        <ChatSelection
          selectedMessages={report.selectedMessages}
          setSelectedMessages={report.setSelectedMessages}
          onConfirm={report.confirmChat}
        />
      </Mount>
      <Mount when={step} condition="ReportReasonInputAndSubmission">
        <ReasonInputAndSubmission
          gamertag={gamertag}
          reportReason={report.reason}
          reportMessage={report.message}
          onChangeReportReason={report.setReason}
          onChangeReportMessage={report.setMessage}
          onClickSendReport={report.send}
        />
      </Mount>
      <Mount when={step} condition="ReportComplete">
        <ReportConfirmation onConfirm={goBack} />
      </Mount>
    </Modal>
  )
}
