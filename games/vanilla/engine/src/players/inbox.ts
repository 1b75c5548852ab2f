import { slice } from '@pallix/gameface-hacks'
import { sharedFacet, sharedSelector } from '@pallix/vessa'

export interface InboxFacet {
  inboxMessages: ArrayLike<InboxMessage>
  /** A missing count is 0. */
  categoryUnreadMessages: UnreadMessages
  settings: InboxSettings
  messagingServiceFailed: boolean
  showMessagingServiceFailed: boolean
  /** The player has closed the notice about the failure. */
  noteMessagingServiceFailure(): void
  setNotificationRead(instanceId: InboxMessage['instanceId']): void
  setInvitationStatus(instanceId: InboxMessage['instanceId'], status: InvitationStatus): void
  deleteNotification(instanceId: InboxMessage['instanceId']): void
  markAllRead(): void
  /** Deletes the messages that have been read. */
  deleteAllRead(): void
  reloadInvites(): void
  /** Stores what the toggles of `settings` have changed. */
  saveSettings(): void
  reportClick(instanceId: InboxMessage['instanceId'], buttonId: string): void
}

export type UnreadMessages = {
  [category in 'NEWS' | 'INVITES' | 'VANTALS' | 'TROVELPASS']?: number | null
}

export interface InboxSettings {
  showOnlyFriendInvites: boolean
  showInvitesBadges: boolean
  /** On every category but invitations and feedback. */
  showMessageBadges: boolean
  toggleOnlyFriendInvites(): void
  toggleInvitesBadges(): void
  toggleMessageBadges(): void
}

export interface InboxMessage {
  id: string
  /** What every call takes. Compare its text: some messages have a number. */
  instanceId: string | number
  title: string
  /** Empty for none. */
  sender: string
  senderZuid: string
  /** Ready to show. */
  dateString: string
  /** In seconds since the epoch. */
  dateReceived: number
  read: boolean
  announcementType: InboxMessageType
  template: InboxTemplate
  content: string
  /** By position: each template has its places. */
  images: ArrayLike<InboxImage>
  buttons: ArrayLike<InboxButton>
  offers?: ArrayLike<InboxOffer> | null
  invType: InvitationType
  invStatus: InvitationStatus
  /** 0 or less once it has ended; null or absent for no end. */
  inviteDaysLeft?: number | null
  /** The hosted world that an invitation leads to. */
  worldId: string
}

export interface InboxImage {
  url: string
  isLoaded: boolean
}

export interface InboxButton {
  id: string
  text?: string | null
  action: MessageButtonActionType
  /** A path of these pages, for `INTERNAL`. */
  link: string
  /** For `EXTERNAL`. */
  openExternalLink(): void
}

/** A product of the store. */
export interface InboxOffer {
  id: string
  title: string
  creator: string
}

export enum InboxMessageType {
  NEWS = 0,
  INVITES = 1,
  VANTALS = 2,
  TROVELPASS = 3,
  FEEDBACK = 4,
}

export enum InboxTemplate {
  NONE = 'Unknown',
  IMAGETEXT = 'ImageText',
  IMAGETNAILCTA = 'ImageThumbnailCTA',
  HEROIMAGECTA = 'HeroImageCTA',
  CONTENTLISTCTA = 'ContentListWithCTA',
  CONTENTLISTNOCTA = 'ContentListNoCTA',
}

export enum InvitationType {
  /** Not an invitation. */
  NONE = 0,
  /** To a hosted world. */
  VANTALS = 1,
  /** To a friend's game. */
  GAME = 2,
}

export enum InvitationStatus {
  /** Not answered yet. */
  NONE = 0,
  ACCEPTED = 1,
  REJECTED = 2,
  EXPIRED = 3,
  /** Counts as accepted. */
  JOIN = 5,
}

export enum MessageButtonActionType {
  /** The button is not shown. */
  NONE = 0,
  EXTERNAL = 1,
  INTERNAL = 2,
}

export const INBOX_FACET = 'vanilla.inbox'
export const inboxSharedFacet = sharedFacet<InboxFacet>(INBOX_FACET)

export const inboxSettingsSelector = sharedSelector(({ settings }) => settings, [inboxSharedFacet])

/** In the order of `InboxMessageType`. */
const categoryTexts = ['news', 'invites', 'vantals', 'trovelpass', 'feedback']

/** A category as it stands in paths and telemetry. */
export const categoryDataToStringValue = (category: InboxMessageType): string | undefined =>
  categoryTexts[category]

export function stringValueCategoryToData(text: string): InboxMessageType | undefined {
  const category = categoryTexts.indexOf(text)
  return category < 0 ? undefined : category
}

/** In seconds. */
export const ONE_WEEK = 604800

export const secondsToDays = (seconds: number): number => Math.floor(seconds / 60 / 60 / 24)
export const msToDays = (ms: number): number => secondsToDays(Math.floor(ms / 1000))

export interface CategoryMessages {
  recent: InboxMessage[]
  history: InboxMessage[]
}

export interface CategorizedMessages {
  newsData: CategoryMessages
  invitesData: CategoryMessages
  vantalsData: CategoryMessages
  trovelData: CategoryMessages
  feedbackData: CategoryMessages
  unreadNewsCount: number
  unreadInvitesCount: number
  unreadVantalsCount: number
  unreadTrovelCount: number
}

/** Recent messages are those of today and of the seven days before, all in UTC. */
export function groupMessageData(
  messages: ArrayLike<InboxMessage>,
  unread: UnreadMessages,
): CategorizedMessages {
  const groups = categoryTexts.map((): CategoryMessages => ({ recent: [], history: [] }))
  const firstRecentDay = msToDays(Date.now()) - secondsToDays(ONE_WEEK)
  for (const message of slice(messages)) {
    // The game may have categories that these pages do not know yet.
    const group: CategoryMessages | undefined = groups[message.announcementType]
    const isRecent = secondsToDays(message.dateReceived) >= firstRecentDay
    group?.[isRecent ? 'recent' : 'history'].push(message)
  }
  return {
    newsData: groups[InboxMessageType.NEWS],
    invitesData: groups[InboxMessageType.INVITES],
    vantalsData: groups[InboxMessageType.VANTALS],
    trovelData: groups[InboxMessageType.TROVELPASS],
    feedbackData: groups[InboxMessageType.FEEDBACK],
    unreadNewsCount: unread.NEWS ?? 0,
    unreadInvitesCount: unread.INVITES ?? 0,
    unreadVantalsCount: unread.VANTALS ?? 0,
    unreadTrovelCount: unread.TROVELPASS ?? 0,
  }
}

export const categorizedMessagesSelector = sharedSelector(
  ({ inboxMessages, categoryUnreadMessages }) =>
    groupMessageData(inboxMessages, categoryUnreadMessages),
  [inboxSharedFacet],
)
