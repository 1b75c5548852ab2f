/*
 * Checks which role, label and number of days getMessageStatus gives for combinations of status,
 * category and days left.
 */
import { InboxMessageType, InvitationStatus } from '@vanilla/engine'
import { expect, it } from 'vitest'
import { getMessageStatus } from './messageState'

const { ACCEPTED, JOIN, NONE } = InvitationStatus
const { FEEDBACK, INVITES, NEWS, VANTALS } = InboxMessageType

// Three inputs come first, then three results; three times undefined means no status. The second
// row shows that an answer outranks the days left: ACCEPTED with 0 days stays '.accepted'. INVITES
// and FEEDBACK ignore the days.
it.each([
  [ACCEPTED, INVITES, null, 'primaryTint', '.accepted', undefined],
  [ACCEPTED, NEWS, 0, 'primaryTint', '.accepted', undefined],
  [NONE, NEWS, null, undefined, undefined, undefined],
  [NONE, NEWS, 0, 'noticeTint', '.expired', undefined],
  [NONE, VANTALS, 3, 'informativeTint', '.endsSoon', '3'],
  [JOIN, VANTALS, 3, 'noticeTint', '.endsSoon', '3'],
  [JOIN, INVITES, null, undefined, undefined, undefined],
  [NONE, INVITES, 3, undefined, undefined, undefined],
  [NONE, FEEDBACK, 0, undefined, undefined, undefined],
])(
  'status %i in category %i with %s days left shows %s %s %s',
  (invStatus, announcementType, inviteDaysLeft, role, label, daysLeft) => {
    // The result may be undefined, so its fields are read with optional chaining and compared one
    // by one.
    const status = getMessageStatus({ invStatus, announcementType, inviteDaysLeft })
    expect([status?.role, status?.label, status?.daysLeft]).toEqual([role, label, daysLeft])
  },
)
