/*
 * Turns players from the engine's social lists into the items that the list rows take. Both
 * mappers share the same basic looks and differ in how they choose the variant and in the location
 * they record.
 */
import { AddedFriendLocation, type SocialListPlayer } from '@vanilla/engine'
import type { PlayerItem } from '../../../components/PlayerListItem'

const looksOf = ({ zuid, gamertag, gamerIcon, isOnline }: SocialListPlayer) => ({
  zuid,
  gamerTag: gamertag,
  gamerIcon,
  isOnline,
})

/** Somebody whom the player of the profile follows: that can be the viewer. */
export function profileFriendsListItemToPlayerItem(
  player: SocialListPlayer,
  viewerZuid: string,
): PlayerItem {
  return {
    ...looksOf(player),
    variant: getVariant(player, viewerZuid),
    location: AddedFriendLocation.PROFILE_FRIENDSLIST,
  }
}

function getVariant(
  { zuid, isFollowedByMe, isFollowingMe }: SocialListPlayer,
  viewerZuid: string,
): PlayerItem['variant'] {
  // This has to come first, because the follow flags say nothing useful about oneself. For anyone
  // else, followed by the viewer but not following back gives 'added-not-mutual'.
  if (zuid === viewerZuid) return 'self'
  if (!isFollowedByMe) return 'add-friend'
  return isFollowingMe ? 'added-mutual' : 'added-not-mutual'
}

/** Somebody who follows the viewer. */
export const profileFollowersListItemToPlayerItem = (player: SocialListPlayer): PlayerItem => ({
  ...looksOf(player),
  variant: player.isFollowedByMe ? 'added-mutual' : 'add-friend',
  location: AddedFriendLocation.PROFILE_FOLLOWERSLIST,
})
