/*
 * Fills the inbox with a fixed set of invitations and messages, and registers the facet through
 * which the menu reads and changes them. Each entry is built by `message`, or by `invitation` on
 * top of it, and the facet's methods put a new array in place of the old one instead of editing an
 * entry. Read marks, answers and deletions all act on that one array, and the unread counts are
 * derived from it. Messages from one sender can move to a private list and back, which happens in
 * `reloadInvites` and not when the setting is flipped.
 */
import {
  INBOX_FACET,
  InboxMessageType,
  InboxTemplate,
  InvitationStatus,
  InvitationType,
  MessageButtonActionType,
  type InboxButton,
  type InboxFacet,
  type InboxMessage,
  type InboxSettings,
  type UnreadMessages,
} from '@vanilla/engine'
import type { Game } from '../game'
import type { Own } from '../live'
import { isLost } from '../tasks'
import { messagePicture } from './messagePictures'

const { INVITES, TROVELPASS, VANTALS } = InboxMessageType
/**
 * In seconds, as `dateReceived` is, and not in milliseconds.
 */
const DAY = 24 * 60 * 60

/**
 * A message has to bring these three fields itself; `message` has a value ready for the others
 * that it needs.
 */
type Details = Pick<InboxMessage, 'instanceId' | 'title' | 'content'> & Partial<InboxMessage>

/**
 * The defaults come first and `details` is spread last, so whatever is passed in wins, `read`
 * included. With `daysOld: 9` the date lies nine days back and the message begins as read; with 7
 * it would still be unread, since the limit is "more than 7". `daysOld` is taken out before the
 * spread and so doesn't end up in the message.
 */
const message = ({ daysOld = 0, ...details }: Details & { daysOld?: number }): InboxMessage => {
  // Whole seconds. `Date` counts in milliseconds, hence the factor of 1000 when the text of the
  // date is made.
  const dateReceived = Math.floor(Date.now() / 1000) - daysOld * DAY
  return {
    id: `message-${details.instanceId}`,
    sender: '',
    senderZuid: '',
    dateString: new Date(dateReceived * 1000).toLocaleDateString('en', {
      month: 'short',
      day: 'numeric',
    }),
    dateReceived,
    read: daysOld > 7,
    announcementType: InboxMessageType.NEWS,
    template: InboxTemplate.IMAGETEXT,
    images: [],
    buttons: [],
    invType: InvitationType.NONE,
    invStatus: InvitationStatus.NONE,
    worldId: '',
    ...details,
  }
}

/**
 * An invitation that has a status is already settled, so it begins as read whatever its age.
 * Number 4 shows the difference: it is only 4 days old, and by the rule in `message` alone it
 * would be unread.
 */
const invitation = (details: Omit<Details, 'content'> & { daysOld?: number }) =>
  message({
    announcementType: INVITES,
    invType: InvitationType.VANTALS,
    read: details.invStatus !== undefined,
    template: InboxTemplate.NONE,
    content: '',
    ...details,
  })

/** Accepting it comes too late. */
const EXPIRED_MEANWHILE = 3
/**
 * The one sender whom `reloadInvites` doesn't count as a friend. Of the messages below, only
 * invitation 4 comes from here.
 */
const STRANGER = '2535400000001012'

/**
 * Makes new objects on each call. The web button comes in as a function because pressing it has to
 * reach the game, which is only known inside `inbox`.
 */
const messages = (webButton: (text: string) => InboxButton) => [
  invitation({
    instanceId: 1,
    title: 'Come over to Lantern Bay',
    sender: 'LanternLou',
    senderZuid: '2535400000001003',
    invType: InvitationType.GAME,
  }),
  invitation({
    instanceId: 2,
    title: 'Join us in Mossy Vale',
    sender: 'MiraBuilds',
    senderZuid: '2535400000001001',
    worldId: 'mossy-vale',
  }),
  invitation({
    instanceId: EXPIRED_MEANWHILE,
    title: 'Otter Island is open',
    sender: 'OakAndOtter',
    senderZuid: '2535400000001002',
    worldId: 'otter-island',
  }),
  invitation({
    instanceId: 4,
    title: 'A place for you in Copper Hollow',
    sender: 'PassingPeter',
    senderZuid: STRANGER,
    invStatus: InvitationStatus.JOIN,
    daysOld: 4,
  }),
  invitation({
    instanceId: 5,
    title: 'Quick game?',
    sender: 'LanternLou',
    senderZuid: '2535400000001003',
    invType: InvitationType.GAME,
    invStatus: InvitationStatus.REJECTED,
    daysOld: 12,
  }),
  invitation({
    instanceId: 6,
    title: 'Winter camp',
    sender: 'FernFollows',
    senderZuid: '2535400000001011',
    invStatus: InvitationStatus.EXPIRED,
    daysOld: 30,
  }),
  invitation({
    instanceId: 7,
    title: 'Build the great library with us',
    sender: 'MiraBuilds',
    senderZuid: '2535400000001001',
    worldId: 'great-library',
    invStatus: InvitationStatus.ACCEPTED,
    daysOld: 16,
  }),
  message({
    instanceId: 'news-1',
    title: 'Otters have come to the rivers',
    sender: 'The Pallix team',
    content:
      'They like fish, and now and then they bring you one.\n\nYou find them where the water runs slowly. Sit down at the bank, keep still, and wait. An otter that trusts you follows you home, and sleeps beside your door.',
    images: [messagePicture('messages/river')],
  }),
  message({
    instanceId: 'news-2',
    title: 'The lantern festival begins',
    sender: 'The Pallix team',
    template: InboxTemplate.HEROIMAGECTA,
    inviteDaysLeft: 3,
    content:
      'For three nights lanterns rise over every village. Build your own from paper and a candle, and let it fly with all the others.',
    images: [messagePicture('messages/festival')],
    buttons: [webButton('How to build one')],
  }),
  message({
    instanceId: 'news-3',
    title: 'Who builds the highest tower?',
    sender: 'The Pallix team',
    template: InboxTemplate.IMAGETNAILCTA,
    inviteDaysLeft: 0,
    daysOld: 20,
    content:
      'Three colours, one day, as high as you dare. The winners are shown on the title screen.',
    images: [messagePicture('messages/contest'), messagePicture('messages/river')],
    buttons: [
      {
        id: 'build',
        text: 'Create a world',
        action: MessageButtonActionType.INTERNAL,
        link: '/create-new-world',
        // The action is internal and the target stands in `link`, so there is nothing outside the
        // game to open.
        openExternalLink() {},
      },
    ],
  }),
  message({
    instanceId: 'news-4',
    title: 'Something for newer versions of the game',
    sender: 'The Pallix team',
    template: InboxTemplate.NONE,
    content: 'Only a newer version can show this.',
    daysOld: 9,
  }),
  message({
    instanceId: 'vantals-1',
    title: 'Vantals rest on Tuesday morning',
    sender: 'Vantals',
    announcementType: VANTALS,
    content: 'All hosted worlds are offline for an hour while they move to faster machines.',
    daysOld: 1,
  }),
  message({
    instanceId: 'trovel-1',
    title: 'New on the market',
    sender: 'Market',
    announcementType: TROVELPASS,
    template: InboxTemplate.CONTENTLISTCTA,
    inviteDaysLeft: 3,
    content: 'Three packs have joined the pass this month.',
    images: [
      messagePicture('messages/market'),
      messagePicture('packs/lanterns'),
      messagePicture('packs/trains'),
      messagePicture('packs/wolves'),
    ],
    buttons: [webButton('All about the pass')],
    offers: [
      { id: 'pack lanterns', title: 'Lanterns and Lights', creator: 'Candle & Co' },
      { id: 'pack-trains', title: 'Little Trains', creator: 'Sleeper Works' },
      { id: 'pack-wolves', title: 'Wolves of the North', creator: '' },
    ],
  }),
  message({
    instanceId: 'trovel-2',
    title: 'Last month’s packs',
    sender: 'Market',
    announcementType: TROVELPASS,
    template: InboxTemplate.CONTENTLISTNOCTA,
    content: 'They stay yours for as long as you have the pass.',
    daysOld: 33,
    images: [messagePicture('messages/market'), messagePicture('packs/tides')],
    offers: [{ id: 'pack-tides', title: 'Tides', creator: 'Candle & Co' }],
  }),
]

/** What the game and friends have written to the player. */
export function inbox(game: Game) {
  // Copies the matching message with the new details laid over it. Ids are compared as text
  // because invitations have numbers and the others have strings, and this way '3' also finds 3.
  // An id that matches nothing leaves each message as it was, and messages set aside in
  // `fromStrangers` aren't reached.
  const change = (
    inbox: Own<InboxFacet>,
    instanceId: InboxMessage['instanceId'],
    details: Partial<InboxMessage>,
  ) => {
    inbox.inboxMessages = inbox.inboxMessages.map((message) =>
      String(message.instanceId) === String(instanceId) ? { ...message, ...details } : message,
    )
  }
  // Has to return a `function` and not an arrow function: it finds the settings through `this`, so
  // it must be called as a method of `settings`.
  const toggle = (setting: 'showOnlyFriendInvites' | 'showInvitesBadges' | 'showMessageBadges') =>
    function (this: InboxSettings) {
      this[setting] = !this[setting]
    }
  /** Left out while the player wants to hear from friends only. */
  let fromStrangers: InboxMessage[] = []
  return game.facet<InboxFacet>(INBOX_FACET, {
    inboxMessages: messages((text) => ({
      id: 'web',
      text,
      action: MessageButtonActionType.EXTERNAL,
      link: '',
      // Hands the game the text of the button as the link, for example 'How to build one'.
      openExternalLink: () => game.record('link', { link: text }),
    })),
    // Being a getter, it needs no counter that the methods below would have to keep in step. With
    // the messages above it begins at NEWS 2, INVITES 3, VANTALS 1 and TROVELPASS 1. Invitations
    // that are set aside don't count.
    get categoryUnreadMessages(): UnreadMessages {
      const unread = this.inboxMessages.filter(({ read }) => !read)
      const count = (type: InboxMessageType) =>
        unread.filter(({ announcementType }) => announcementType === type).length
      return {
        NEWS: count(InboxMessageType.NEWS),
        INVITES: count(INVITES),
        VANTALS: count(VANTALS),
        TROVELPASS: count(TROVELPASS),
      }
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
      // Only puts the notice away; `messagingServiceFailed` keeps its value.
      this.showMessagingServiceFailed = false
    },
    setNotificationRead(instanceId) {
      change(this, instanceId, { read: true })
    },
    setInvitationStatus(instanceId, invStatus) {
      // A lost call ends before anything is changed, so the invitation keeps its old status and
      // stays unread.
      if (isLost('setInvitationStatus')) return
      // Only accepting can be too late. Accepting invitation 3 stores EXPIRED, while any other
      // status for it is stored as given. `Number` lets the id arrive as text, too.
      const isTooLate =
        invStatus === InvitationStatus.ACCEPTED && Number(instanceId) === EXPIRED_MEANWHILE
      change(this, instanceId, {
        invStatus: isTooLate ? InvitationStatus.EXPIRED : invStatus,
        read: true,
      })
    },
    deleteNotification(deleted) {
      this.inboxMessages = this.inboxMessages.filter(
        ({ instanceId }) => String(instanceId) !== String(deleted),
      )
    },
    markAllRead() {
      this.inboxMessages = this.inboxMessages.map((message) => ({ ...message, read: true }))
    },
    // Goes across all categories. Answered invitations go as well, because `setInvitationStatus`
    // marks them as read.
    deleteAllRead() {
      this.inboxMessages = this.inboxMessages.filter(({ read }) => !read)
    },
    // Sorts shown and hidden messages anew by the present setting, so they can move in both
    // directions. With the setting on, invitation 4 leaves the array; once it is off and this runs
    // again, the invitation returns at the end of the array, not at its old place.
    reloadInvites() {
      // Both lists have to be gathered before either is assigned below, or messages would be lost
      // on the way.
      const all = [...this.inboxMessages, ...fromStrangers]
      const isHidden = ({ senderZuid }: InboxMessage) =>
        this.settings.showOnlyFriendInvites && senderZuid === STRANGER
      fromStrangers = all.filter(isHidden)
      this.inboxMessages = all.filter((message) => !isHidden(message))
    },
    // The toggles have already changed `settings` by now, so there is nothing left to write here
    // but the record for the game.
    saveSettings() {
      game.record('inbox-settings', { saved: true })
    },
    reportClick: (instanceId, buttonId) => game.record('click', { instanceId, buttonId }),
  })
}
