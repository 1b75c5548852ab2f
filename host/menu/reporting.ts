/*
 * Takes reports about other players. A report begins with startReport, which prepares the chat
 * messages to choose from; once reportArea is set, decideReportReasonOptions offers the reasons
 * for it, and finishReport records what the fields hold by then. The fields at the end are
 * assigned nowhere here, so the page has to fill them before finishing.
 */
import {
  PLAYER_REPORT_FACET,
  type PlayerReportFacet,
  type ReportableChatMessage,
  type ReportOption,
} from '@vanilla/engine'
import type { Game } from '../game'
import { MY_NAME } from './profiles'
import type { Person } from './person'

const option = (label: string, value: number): ReportOption => ({ label, value })

/** What players report, by where it happened: 0 is the chat. */
const areas: { area: ReportOption; reasons: ReportOption[] }[] = [
  {
    area: option('areaChat', 0),
    reasons: [option('reasonInsults', 0), option('reasonThreats', 1), option('reasonSpam', 2)],
  },
  {
    area: option('areaWorld', 1),
    reasons: [option('reasonDestruction', 3), option('reasonCheating', 4)],
  },
  { area: option('areaGamertag', 2), reasons: [option('reasonGamertag', 5)] },
]

/** What was said last between the player and the one who is reported. */
const chat: [isReported: boolean, message: string][] = [
  [true, 'give me your diamonds'],
  [false, 'No, I need them for the lighthouse.'],
  [true, 'then your lighthouse goes'],
  [true, 'nobody likes what you build anyway'],
  [false, 'Please stop that.'],
  [true, 'make me'],
  [true, 'FREE COINS at my server, come all, come now, and bring everybody who you know!!!'],
]

/** Reports that players write about others. */
export const reporting = (game: Game, everybody: readonly Readonly<Person>[]) =>
  game.service<PlayerReportFacet>(PLAYER_REPORT_FACET, {
    hasReachedReportLimit: false,
    reportAreaOptions: areas.map(({ area }) => area),
    reportReasonOptions: [],
    reportableChatMessages: [],
    // False before a report starts and after one about somebody unknown, as the messages are then
    // empty.
    isChatAvailable() {
      return this.reportableChatMessages.length > 0
    },
    startReport(zuid, uuid) {
      game.record('start-report', { zuid, uuid })
      const reported = everybody.find((person) => person.zuid === zuid)
      // Puts names to the fixed conversation: lines marked as reported get the name of this
      // person, the others the player's own.
      this.reportableChatMessages = reported
        ? chat.map(([isReported, message]): ReportableChatMessage => ({
            message,
            author: isReported ? reported.name : MY_NAME,
            isAuthorBeingReported: isReported,
          }))
        : []
    },
    decideReportReasonOptions() {
      // Area 1 offers the reasons 3 and 4. The initial -1 belongs to no area and leaves the
      // options empty.
      this.reportReasonOptions =
        areas.find(({ area }) => area.value === this.reportArea)?.reasons ?? []
    },
    finishReport() {
      const { reportArea, reportReason, reportMessage, selectedChatMessages, zuid, uuid } = this
      // The selected messages are copied, so later changes to the selection do not reach into the
      // record.
      game.record('report', {
        ...{ zuid, uuid, area: reportArea, reason: reportReason, message: reportMessage },
        chat: [...selectedChatMessages],
      })
    },

    reportArea: -1,
    reportReason: -1,
    reportMessage: '',
    selectedChatMessages: [],
    zuid: '',
    uuid: '',
  })
