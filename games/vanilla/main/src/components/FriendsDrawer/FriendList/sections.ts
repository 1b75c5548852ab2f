/*
 * Describes the online, pending and offline sections, in that order, with their roles, titles,
 * spoken texts and rows. Each title gets its count as a string for the translation. Only the
 * online title and its narration vary with the console, and the pending section brings no message
 * for being empty.
 */
import type { TranslateKey } from '@pallix/localization'
import type { SectionListSection } from '@pallix/ui'
import type { PlayerItem } from '../../PlayerListItem'
import type { GroupedFriends, PlatformName } from './groupFriends'

/**
 * Only 1 is singular: one online friend gives '.onlineFriendsNumberSingular', while 0 and 2 both
 * give '.onlineFriendsNumberMultiple'.
 */
const numberOf = (players: readonly PlayerItem[], key: string) =>
  `${key}${players.length === 1 ? 'Singular' : 'Multiple'}`

/** The list's three parts, in the words of its namespace. */
export function getSections(
  t: TranslateKey,
  { online, requests, offline }: GroupedFriends,
  /** The console whose friends the list shows alone. */
  platformInTitle: PlatformName,
): SectionListSection<PlayerItem>[] {
  // For 'switch' the key '.online' becomes '.online.switch'; without a console it stays '.online'.
  const suffix = platformInTitle ? `.${platformInTitle}` : ''
  const count = (players: readonly PlayerItem[]) => [String(players.length)]
  return [
    {
      role: 'successTint',
      title: t(`.online${suffix}`, count(online)),
      narrationTitle: t(`.narration.online${suffix}`),
      narrationSuffix: t(numberOf(online, '.onlineFriendsNumber'), count(online)),
      data: online,
      emptyStateMessage: t('.noOnlineFriends'),
    },
    {
      role: 'neutral',
      title: t('.pending', count(requests)),
      narrationTitle: t('.pendingFriends'),
      narrationSuffix: t(numberOf(requests, '.pendingFriendsNumber'), count(requests)),
      data: requests,
    },
    {
      role: 'secondary',
      title: t('.offline', count(offline)),
      narrationTitle: t('.offlineFriends'),
      narrationSuffix: t(numberOf(offline, '.offlineFriendsNumber'), count(offline)),
      data: offline,
      emptyStateMessage: t('.noOfflineFriends'),
    },
  ]
}
