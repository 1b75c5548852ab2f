/*
 * Sets up the shared player list screen with the viewer's followers and the mapper that belongs to
 * them.
 */
import { useLocalization } from '@pallix/localization'
import { createStaticFacet, useSharedFacet } from '@pallix/vessa'
import { followersListFacet, ProfileEntryPoint } from '@vanilla/engine'
import { PlayerListScreen } from './PlayerListScreen'
import { profileFollowersListItemToPlayerItem } from './toPlayerItem'

const PROFILE_FOLLOWERS_LIST_ALIAS = 'profile-followers-list'

/**
 * Made once for the module, since this mapping depends on nothing but the player. Every render
 * therefore passes the same facet, and the rows are not worked out again for its sake.
 */
const toPlayerItem = createStaticFacet(profileFollowersListItemToPlayerItem)

/** Who follows the viewer. */
export function ProfileFollowersListRoute() {
  const { t } = useLocalization('ProfileFollowersListRoute')
  return (
    <PlayerListScreen
      title={t('.header')}
      screenAnalyticsId="ProfileFollowersList"
      listAlias={PROFILE_FOLLOWERS_LIST_ALIAS}
      list={useSharedFacet(followersListFacet)}
      toPlayerItem={toPlayerItem}
      profileEntryPoint={ProfileEntryPoint.Profile_FollowersList}
    />
  )
}
