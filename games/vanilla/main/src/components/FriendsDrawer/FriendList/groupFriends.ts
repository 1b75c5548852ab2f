/*
 * Converts the engine's array-like lists into plain rows and puts them into the three groups that
 * the list shows. Received and sent requests share a group, received ones first, and the variant
 * of each row keeps them apart. Only online friends are compared with the console's ids, so rows
 * of requests and of offline friends carry no platform.
 */
import { sortOnlineFriends, type FriendsListPlayer } from '@vanilla/engine'
import type { PlayerItem, PlayerItemVariant } from '../../PlayerListItem'

export type PlatformName = PlayerItem['platform']

export interface FriendLists {
  friendsOnline: ArrayLike<FriendsListPlayer>
  friendsOffline: ArrayLike<FriendsListPlayer>
  incomingRequests: ArrayLike<FriendsListPlayer>
  outgoingRequests: ArrayLike<FriendsListPlayer>
}

export interface GroupedFriends {
  online: PlayerItem[]
  requests: PlayerItem[]
  offline: PlayerItem[]
}

export const toPlayerItem = (
  { gamerIcon, gamerTag, isOnline, playingOnServerId, zuid }: FriendsListPlayer,
  variant: PlayerItemVariant,
  platform?: PlatformName,
): PlayerItem => ({ gamerIcon, gamerTag, isOnline, playingOnServerId, zuid, variant, platform })

/** Makes the rows of the list. Friends who can be joined come first; the others keep their order. */
export function groupFriends(
  { friendsOnline, friendsOffline, incomingRequests, outgoingRequests }: FriendLists,
  platformFriendIds: ReadonlySet<string>,
  platformName: PlatformName,
): GroupedFriends {
  // Array.from is needed because an ArrayLike has no map of its own; its second argument converts
  // while copying, in the order given.
  const rows = (friends: ArrayLike<FriendsListPlayer>, variant: PlayerItemVariant) =>
    Array.from(friends, (friend) => toPlayerItem(friend, variant))
  return {
    online: sortOnlineFriends(friendsOnline).map((friend) =>
      toPlayerItem(friend, 'player', platformFriendIds.has(friend.zuid) ? platformName : undefined),
    ),
    requests: [
      ...rows(incomingRequests, 'received-request'),
      ...rows(outgoingRequests, 'sent-request'),
    ],
    offline: rows(friendsOffline, 'player'),
  }
}
