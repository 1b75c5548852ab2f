import type { InheritableRole } from '@pallix/semantic-tokens'
import {
  categoryDataToStringValue,
  InboxMessageType,
  InvitationStatus,
  InvitationType,
  type InboxMessage,
} from '@vanilla/engine'

const { ACCEPTED, EXPIRED, JOIN, NONE, REJECTED } = InvitationStatus

type Invitation = Pick<InboxMessage, 'invStatus' | 'invType'>

/** The player has not answered yet. */
export const isPendingInvitation = ({ invStatus, invType }: Invitation) =>
  invStatus === NONE && invType !== InvitationType.NONE

/** The player can go to the hosted world that the invitation is about. */
export const isAcceptedVantal = ({ invStatus, invType }: Invitation) =>
  invType === InvitationType.VANTALS && (invStatus === ACCEPTED || invStatus === JOIN)

/** An invitation counts as new until it is answered, any other message until it is read. */
export const hasUnreadMark = (message: InboxMessage) =>
  isPendingInvitation(message) ||
  (!message.read && message.announcementType !== InboxMessageType.INVITES)

/** How many buttons the row has, with its main action. */
export const countButtons = (message: Invitation) =>
  isPendingInvitation(message) || isAcceptedVantal(message) ? '3' : '2'

/** What telemetry is told of a message. */
export const messageTelemetryDetails = ({ id, announcementType, read }: InboxMessage) => ({
  messageId: id,
  messageType: categoryDataToStringValue(announcementType) ?? '',
  messageRead: String(read),
})

export interface MessageStatus {
  role: InheritableRole
  /** Key of its text. */
  label: string
  daysLeft?: string
}

const answers: { [S in InvitationStatus]?: MessageStatus } = {
  [ACCEPTED]: { role: 'primaryTint', label: '.accepted' },
  [REJECTED]: { role: 'neutral100', label: '.rejected' },
  [EXPIRED]: { role: 'noticeTint', label: '.expired' },
}

/** What became of an invitation; nothing while it waits, and for other messages. */
export const getAnswer = ({ invStatus }: Pick<InboxMessage, 'invStatus'>) => answers[invStatus]

const categoriesWithEnd = [
  InboxMessageType.NEWS,
  InboxMessageType.VANTALS,
  InboxMessageType.TROVELPASS,
]

/** What became of an invitation, or how long a message still counts; nothing for most messages. */
export function getMessageStatus({
  invStatus,
  inviteDaysLeft,
  announcementType,
}: Pick<InboxMessage, 'invStatus' | 'inviteDaysLeft' | 'announcementType'>):
  MessageStatus | undefined {
  const answer = getAnswer({ invStatus })
  if (answer) return answer
  if (typeof inviteDaysLeft !== 'number' || !categoriesWithEnd.includes(announcementType)) return
  if (inviteDaysLeft <= 0) return answers[EXPIRED]
  return {
    role: invStatus === JOIN ? 'noticeTint' : 'informativeTint',
    label: '.endsSoon',
    daysLeft: String(inviteDaysLeft),
  }
}
