import { sharedFacet } from '@pallix/vessa'

/**
 * A report about another player, one at a time: `startReport`, then the fields from `reportArea` on
 * are written, then `finishReport`.
 */
export interface PlayerReportFacet {
  hasReachedReportLimit: boolean
  /** Where it happened. */
  reportAreaOptions: ArrayLike<ReportOption>
  /** For the area written last, once `decideReportReasonOptions` has been called. */
  reportReasonOptions: ArrayLike<ReportOption>
  reportableChatMessages: ArrayLike<ReportableChatMessage>
  isChatAvailable(): boolean
  startReport(zuid: string, uuid: string): void
  decideReportReasonOptions(): void
  finishReport(): void

  /** The value of the chosen option, as is `reportReason`. */
  reportArea: number
  reportReason: number
  reportMessage: string
  /** Positions in `reportableChatMessages`. */
  selectedChatMessages: ArrayLike<number>
  zuid: string
  /** "0" when not known. */
  uuid: string
}

export interface ReportOption {
  /** A key of the namespace "ReportPlayerRoute", without its leading dot. */
  label: string
  value: number
}

export interface ReportableChatMessage {
  message: string
  author: string
  /** Only these lines can be chosen. */
  isAuthorBeingReported: boolean
}

export const PLAYER_REPORT_FACET = 'vanilla.playerReport'
export const playerReportFacet = sharedFacet<PlayerReportFacet>(PLAYER_REPORT_FACET)
