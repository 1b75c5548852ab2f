import { useRouteParams } from '@pallix/router'
import { useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { playerFollowingListFacet, playerStatisticsFacet } from '@vanilla/engine'
import { useCurrentPlayerProfileFacet, usePlayerProfileFacet, useProfileLoading } from '../../hooks'
import { CompareStatsRoute } from './CompareStatsRoute'
import { ProfileFollowersListRoute, ProfileFriendsListRoute } from './lists'
import { ProfileScreen } from './ProfileScreen'

/**
 * Who a player is, and what becomes of the two together. The lists and the comparison that a profile
 * leads to are its own other views, so that they share what has been loaded for it.
 */
export function ProfileRoute() {
  const { zuid, platformId, loadFacets, telemetryState, setTelemetryState } = useProfileLoading()
  const profile = usePlayerProfileFacet(zuid, platformId)
  const currentProfile = useCurrentPlayerProfileFacet()
  const statistics = useSharedFacet(playerStatisticsFacet)
  const followingList = useSharedFacet(playerFollowingListFacet)
  // The title and the dialogs are about this player, and must not stay for the next one.
  const player = useFacetUnwrap(useFacetMap((...ids) => ids.join(), [], [zuid, platformId]))
  const view = useFacetUnwrap(
    useFacetMap(
      ({ tab = '' }) => (otherViews.includes(tab) ? tab : 'profile'),
      [],
      [useRouteParams<{ tab?: string }>()],
    ),
  )
  switch (view) {
    case 'friends-list':
      return (
        <ProfileFriendsListRoute
          key={String(player)}
          profileFacet={profile}
          zuid={zuid}
          platformId={platformId}
          currentProfileFacet={currentProfile}
          followingListFacet={followingList}
        />
      )
    case 'followers-list':
      return <ProfileFollowersListRoute />
    case 'compare-stats':
      return (
        <CompareStatsRoute
          currentProfileFacet={currentProfile}
          loadedProfileFacet={profile}
          statisticsFacet={statistics}
        />
      )
    default:
      return (
        <ProfileScreen
          key={String(player)}
          profileFacet={profile}
          zuid={zuid}
          platformId={platformId}
          telemetryState={telemetryState}
          setTelemetryState={setTelemetryState}
          onRetryLoad={loadFacets}
        />
      )
  }
}

const otherViews = ['friends-list', 'followers-list', 'compare-stats']
