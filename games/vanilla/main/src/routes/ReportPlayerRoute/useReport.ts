/*
 * Keeps the state of a report and moves it from step to step, while the engine's report object is
 * started, filled and finished along the way. The first step is picked once the shared report
 * facet and the player are there: a friend is warned first, then the report limit is checked, and
 * then the report starts. Area, chat and reason follow, and `send` writes the choices to the
 * engine's object.
 */
import { some } from '@pallix/gameface-hacks'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { playerReportFacet, type ReportOption } from '@vanilla/engine'
import type { ReportedPlayer } from './useReportedPlayer'

export type ReportPlayerModalState =
  | 'Null'
  | 'FriendWarning'
  | 'ReportLimitWarning'
  | 'ReportAreaInput'
  | 'ChatSelection'
  | 'ReportReasonInputAndSubmission'
  | 'ReportComplete'

/** No area or reason has been chosen. 0 is one like the others. */
export const NONE = -1

/**
 * The one area that can lead to the chat step. It is a real choice, so it must not be confused
 * with `NONE`.
 */
const CHAT_AREA = 0

/** The way through a report, with what the player has chosen so far. */
export function useReport(player: Facet<ReportedPlayer>) {
  const report = useSharedFacet(playerReportFacet)
  const [step, setStep] = useFacetState<ReportPlayerModalState>('Null')
  const [area, setArea] = useFacetState(NONE)
  const [chosenReason, setReason] = useFacetState(NONE)
  const [message, setMessage] = useFacetState('')
  const [selectedMessages, setSelectedMessages] = useFacetState<readonly number[]>([])

  // `setReason` stores the raw pick, but callers are given this checked value. When the area
  // changes the options and the pick is no longer among them, this falls back to `NONE` by itself.
  const reason = useFacetMap(
    ({ reportReasonOptions }, chosen) => getReason(reportReasonOptions, chosen),
    [],
    [report, chosenReason],
  )

  const start = useFacetCallback(
    (report, { zuid, uuid }) =>
      () => {
        setStep('ReportAreaInput')
        report.startReport(zuid, uuid)
      },
    [setStep],
    [report, player],
  )
  // Reached directly for strangers, and from the friend warning for friends, so a friend may see
  // both warnings before `start`.
  const checkLimit = useFacetCallback(
    ({ hasReachedReportLimit }) =>
      () => {
        if (hasReachedReportLimit) setStep('ReportLimitWarning')
        else start()
      },
    [setStep, start],
    [report],
  )
  // Only once the game's side is there: everything from here on needs it.
  useFacetEffect(
    (_report, { isFriend }) => {
      // The effect runs again whenever the report or the player changes. Without this check such a
      // change would throw the player back to the first step.
      if (step.get() !== 'Null') return
      if (isFriend) setStep('FriendWarning')
      else checkLimit()
    },
    [step, setStep, checkLimit],
    [report, player],
  )

  const confirmArea = useFacetCallback(
    (report, area) => () => {
      // `decideReportReasonOptions` takes no arguments, so the area has to be on the report before
      // it is called.
      report.reportArea = area
      report.decideReportReasonOptions()
      // Chat availability is asked only for the chat area. Area 0 with chat leads to
      // `ChatSelection`; area 0 without chat, or area 2, leads straight to the reason.
      const hasChat = area === CHAT_AREA && report.isChatAvailable()
      setStep(hasChat ? 'ChatSelection' : 'ReportReasonInputAndSubmission')
    },
    [setStep],
    [report, area],
  )
  const confirmChat = () => setStep('ReportReasonInputAndSubmission')

  const send = useFacetCallback(
    (report, { zuid, uuid }, reason, message, selectedMessages) =>
      () => {
        // `finishReport` takes no arguments either: everything it is to send must be written to
        // the report first.
        report.reportReason = reason
        report.reportMessage = message
        report.selectedChatMessages = selectedMessages
        report.zuid = zuid
        report.uuid = uuid
        report.finishReport()
        setStep('ReportComplete')
      },
    [setStep],
    [report, player, reason, message, selectedMessages],
  )

  return {
    step,
    ...{ area, reason, message, selectedMessages },
    ...{ setArea, setReason, setMessage, setSelectedMessages },
    ...{ start, checkLimit, confirmArea, confirmChat, send },
  }
}

/** What is not on offer must not be sent unseen, and a single reason is no choice. */
export function getReason(options: ArrayLike<ReportOption>, chosen: number): number {
  // With the single option 3, a pick of `NONE` still gives 3, so the player need not choose. An
  // empty list falls through to `NONE`.
  if (options.length === 1) return options[0].value
  return some(options, ({ value }) => value === chosen) ? chosen : NONE
}
