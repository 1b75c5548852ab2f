/*
 * Sets up the shared player list screen with the players that the owner of a profile follows. The
 * list comes in as a prop, and so does the viewer's own profile, because a row's variant depends
 * on who is looking. The viewer's id is drawn from that profile and bound into the mapper that the
 * screen applies to each player.
 */
import { useLocalization } from '@pallix/localization'
import { useFacetMap, type Facet } from '@pallix/vessa'
import {
  ProfileEntryPoint,
  type PlayerProfileEntry,
  type SocialListPlayer,
  type SocialPlayerListFacet,
} from '@vanilla/engine'
import { useOwnerTitle, type ProfileOwner } from '../useOwnerTitle'
import { PlayerListScreen } from './PlayerListScreen'
import { profileFriendsListItemToPlayerItem } from './toPlayerItem'

const PROFILE_FRIENDS_LIST_ALIAS = 'profile-friends-list'

export interface ProfileFriendsListRouteProps extends ProfileOwner {
  /** The viewer's own. */
  currentProfileFacet: Facet<PlayerProfileEntry>
  followingListFacet: Facet<SocialPlayerListFacet>
}

/** Whom a player follows. */
export function ProfileFriendsListRoute({
  currentProfileFacet,
  followingListFacet,
  ...owner
}: ProfileFriendsListRouteProps) {
  const { t } = useLocalization('ProfileFriendsListRoute')
  // Until the viewer's profile has loaded there is no id to compare with. Once it arrives, the
  // mapper below is made anew and the rows are mapped again.
  const viewerZuid = useFacetMap(
    ({ loaded, data }) => (loaded ? data.zuid : ''),
    [],
    [currentProfileFacet],
  )
  return (
    <PlayerListScreen
      title={useOwnerTitle(t, owner)}
      screenAnalyticsId="ProfileFriendsList"
      listAlias={PROFILE_FRIENDS_LIST_ALIAS}
      list={followingListFacet}
      toPlayerItem={useFacetMap(
        (viewerZuid) => (player: SocialListPlayer) =>
          profileFriendsListItemToPlayerItem(player, viewerZuid),
        [],
        [viewerZuid],
      )}
      profileEntryPoint={ProfileEntryPoint.Profile_FriendsList}
    />
  )
}
