import { useLocalization } from '@pallix/localization'
import { useFacetMap, type Facet } from '@pallix/vessa'
import {
  ProfileEntryPoint,
  type PlayerProfileEntry,
  type SocialListPlayer,
  type SocialPlayerListFacet,
} from '@vanilla/engine'
import { useIsSelfProfile } from '../../../hooks'
import { PlayerListScreen } from './PlayerListScreen'
import { profileFriendsListItemToPlayerItem } from './toPlayerItem'

const PROFILE_FRIENDS_LIST_ALIAS = 'profile-friends-list'

export interface ProfileFriendsListRouteProps {
  /** The viewer's own. */
  currentProfileFacet: Facet<PlayerProfileEntry>
  loadedProfileFacet: Facet<PlayerProfileEntry>
  followingListFacet: Facet<SocialPlayerListFacet>
}

/** Whom a player follows. */
export function ProfileFriendsListRoute({
  currentProfileFacet,
  loadedProfileFacet,
  followingListFacet,
}: ProfileFriendsListRouteProps) {
  const { t } = useLocalization('ProfileFriendsListRoute')
  const title = useFacetMap(
    ({ loaded, data }, isSelf) =>
      !loaded || isSelf ? t('.headerSelf') : t('.headerOther', [data.displayName]),
    [t],
    [loadedProfileFacet, useIsSelfProfile(loadedProfileFacet)],
  )
  const viewerZuid = useFacetMap(
    ({ loaded, data }) => (loaded ? data.zuid : ''),
    [],
    [currentProfileFacet],
  )
  return (
    <PlayerListScreen
      title={title}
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
