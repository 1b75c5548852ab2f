import {
  INBOX_FACET,
  InboxMessageType,
  InboxTemplate,
  InvitationStatus,
  InvitationType,
  type InboxFacet,
  type InboxMessage,
  type InboxSettings,
  type UnreadMessages,
} from '@vanilla/engine'
import type { Game } from '../game'

const message = (
  details: Pick<InboxMessage, 'instanceId' | 'title' | 'content'> & Partial<InboxMessage>,
): InboxMessage => ({
  id: String(details.instanceId),
  sender: '',
  senderZuid: '',
  dateString: 'Today',
  dateReceived: Math.floor(Date.now() / 1000),
  read: false,
  announcementType: InboxMessageType.NEWS,
  template: InboxTemplate.IMAGETEXT,
  images: [],
  buttons: [],
  invType: InvitationType.NONE,
  invStatus: InvitationStatus.NONE,
  worldId: '',
  ...details,
})

/** What the game and friends have written to the player. */
export function inbox(game: Game) {
  const change = (
    inbox: InboxFacet,
    instanceId: InboxMessage['instanceId'],
    details: Partial<InboxMessage>,
  ) => {
    inbox.inboxMessages = inbox.inboxMessages.map((message) =>
      String(message.instanceId) === String(instanceId) ? { ...message, ...details } : message,
    )
  }
  const toggle = (setting: 'showOnlyFriendInvites' | 'showInvitesBadges' | 'showMessageBadges') =>
    function (this: InboxSettings) {
      this[setting] = !this[setting]
    }
  return game.facet<InboxFacet>(INBOX_FACET, {
    inboxMessages: [
      message({
        instanceId: 1,
        title: 'Come over to Lantern Bay',
        content: 'We are building a harbour.',
        sender: 'LanternLou',
        senderZuid: '2535400000001003',
        announcementType: InboxMessageType.INVITES,
        invType: InvitationType.GAME,
      }),
      message({
        instanceId: 'news-1',
        title: 'Otters have come to the rivers',
        content: 'They like fish, and now and then they bring you one.',
      }),
    ],
    get categoryUnreadMessages(): UnreadMessages {
      const unread = this.inboxMessages.filter(({ read }) => !read)
      const count = (type: InboxMessageType) =>
        unread.filter(({ announcementType }) => announcementType === type).length
      return { NEWS: count(InboxMessageType.NEWS), INVITES: count(InboxMessageType.INVITES) }
    },
    settings: {
      showOnlyFriendInvites: false,
      showInvitesBadges: true,
      showMessageBadges: true,
      toggleOnlyFriendInvites: toggle('showOnlyFriendInvites'),
      toggleInvitesBadges: toggle('showInvitesBadges'),
      toggleMessageBadges: toggle('showMessageBadges'),
    },
    messagingServiceFailed: false,
    showMessagingServiceFailed: false,
    noteMessagingServiceFailure() {
      this.showMessagingServiceFailed = false
    },
    setNotificationRead(instanceId) {
      change(this, instanceId, { read: true })
    },
    setInvitationStatus(instanceId, invStatus) {
      change(this, instanceId, { invStatus })
    },
    deleteNotification(deleted) {
      this.inboxMessages = this.inboxMessages.filter(
        ({ instanceId }) => String(instanceId) !== String(deleted),
      )
    },
    markAllRead() {
      this.inboxMessages = this.inboxMessages.map((message) => ({ ...message, read: true }))
    },
    deleteAllRead() {
      this.inboxMessages = this.inboxMessages.filter(({ read }) => !read)
    },
    reloadInvites() {},
    saveSettings() {},
    reportClick: (instanceId, buttonId) => game.record('click', { instanceId, buttonId }),
  })
}
