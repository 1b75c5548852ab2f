/*
 * Builds the entries of the inbox side menu from translated names, unread counts and badge
 * settings. Nothing is kept between calls, so new counts or settings need a new call. The entries
 * come out in the order in which they are written, and those that hang on a flag leave a false
 * behind when the flag is off, which the last step removes.
 */
import type { CategorizedMessages, InboxSettings } from '@vanilla/engine'
import feedback from '../../images/inbox/feedback.png'
import invites from '../../images/inbox/invites.png'
import news from '../../images/inbox/news.png'
import trovel from '../../images/inbox/trovel.png'
import vantals from '../../images/play/UI_Menu_VantalsTab.png'

/** An entry of the side menu. */
export interface InboxCategory {
  displayName: string
  imageUrl: string
  /** The category's name in the path. */
  value: string
  /** Unread messages. */
  count: number
  /**
   * Says only that the settings allow a badge. It does not depend on the count, so it can be true
   * while count is 0.
   */
  shouldShowBadge: boolean
  telemetryButtonName: string
}

export interface CategoryOptions {
  showTrovel: boolean
  showFeedback: boolean
  unread: Pick<
    CategorizedMessages,
    'unreadNewsCount' | 'unreadInvitesCount' | 'unreadVantalsCount' | 'unreadTrovelCount'
  >
  /**
   * Invites have a switch of their own; news, vantals and trovelpass share showMessageBadges.
   */
  settings: Pick<InboxSettings, 'showMessageBadges' | 'showInvitesBadges'>
}

export function getCategories(
  t: (key: string) => string,
  { showTrovel, showFeedback, unread, settings }: CategoryOptions,
): InboxCategory[] {
  const { showMessageBadges, showInvitesBadges } = settings
  const categories: (InboxCategory | false)[] = [
    {
      displayName: t('.news'),
      imageUrl: news,
      value: 'news',
      count: unread.unreadNewsCount,
      shouldShowBadge: showMessageBadges,
      telemetryButtonName: 'Inbox_News_Button',
    },
    {
      displayName: t('.invites'),
      imageUrl: invites,
      value: 'invites',
      count: unread.unreadInvitesCount,
      shouldShowBadge: showInvitesBadges,
      telemetryButtonName: 'Inbox_Invites_Button',
    },
    {
      displayName: t('.vantals'),
      imageUrl: vantals,
      value: 'vantals',
      count: unread.unreadVantalsCount,
      shouldShowBadge: showMessageBadges,
      telemetryButtonName: 'Inbox_Vantals_Button',
    },
    showTrovel && {
      displayName: t('.trovelpass'),
      imageUrl: trovel,
      value: 'trovelpass',
      count: unread.unreadTrovelCount,
      shouldShowBadge: showMessageBadges,
      telemetryButtonName: 'Inbox_Marketplace_Button',
    },
    showFeedback && {
      displayName: t('.feedback'),
      imageUrl: feedback,
      value: 'feedback',
      count: 0,
      shouldShowBadge: false,
      telemetryButtonName: 'Inbox_Feedback_Button',
    },
  ]
  // With both flags off, five slots shrink to three: news, invites, vantals. The comparison with
  // false also narrows the element type, so the result fits InboxCategory[] without a cast.
  return categories.filter((category) => category !== false)
}
