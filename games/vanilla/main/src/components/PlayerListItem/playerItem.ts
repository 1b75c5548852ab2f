import type { AddedFriendLocation, UserPermissions } from '@vanilla/engine'

/** A player as a list shows them. */
export interface PlayerItem {
  zuid: string
  gamerTag: string
  gamerIcon: string
  /** Left out when the list does not tell. */
  isOnline?: boolean
  /** The console whose own list of friends the player comes from. */
  platform?: 'playstation' | 'switch'
  /** The place where the player can be joined. Null or absent means nowhere. */
  playingOnServerId?: string | null
  variant: PlayerItemVariant
  /** Where a player that can be added is found. The game is told with the request. */
  location?: AddedFriendLocation
}

export type PlayerItemVariant =
  | 'player'
  | 'self'
  | 'add-friend'
  | 'added-mutual'
  | 'added-not-mutual'
  | 'sent-request'
  | 'received-request'

/** Tells rows apart. A friend on two networks has two of them, each with that network's name. */
export const playerKey = ({ zuid, gamerTag }: PlayerItem) => `${zuid} ${gamerTag}`

/** What can be done from the row besides opening the profile. */
export type AdditionalActionKind =
  'none' | 'join' | 'delete-request' | 'accept-reject-request' | 'add-friend'

export const isRequest = ({ variant }: PlayerItem) =>
  variant === 'sent-request' || variant === 'received-request'

/** The key of the line under the name; empty for none. */
export function getDescriptionKey({ variant, isOnline, platform }: PlayerItem): string {
  if (variant === 'sent-request') return '.pending'
  if (variant === 'received-request') return '.receivedRequest'
  if (isOnline === true) return platform ? `.online.${platform}` : '.online'
  return isOnline === false ? '.offline' : ''
}

export function getAdditionalActionKind(
  { variant, playingOnServerId }: PlayerItem,
  { multiplayer, addFriends }: UserPermissions,
): AdditionalActionKind {
  const isJoinable = (playingOnServerId ?? null) !== null
  if (variant === 'player' && isJoinable && multiplayer.allowed) return 'join'
  if (variant === 'sent-request') return 'delete-request'
  if (variant === 'received-request') return 'accept-reject-request'
  if (variant === 'add-friend' && addFriends.allowed) return 'add-friend'
  return 'none'
}
