/*
 * Tells whether to hide the number of friends online, from the feature flag, the account and the
 * platform. The flag is a plain value and therefore a dependency, while the other two are facets.
 */
import type { Platform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  FeatureFlag,
  useFeatureFlag,
  userAccountFacet,
  type UserAccountFacet,
} from '@vanilla/engine'
import { hasPlatformFriends } from './friendsLists'

/** True while the player has no list of friends that could be counted. */
export function useShouldHideAmountOfFriendsOnline(): Facet<boolean> {
  const hasDrawer = useFeatureFlag(FeatureFlag.FriendsDrawer)
  return useFacetMap(
    (account, { platform }) => !hasDrawer || !hasFriendsList(account, platform),
    [hasDrawer],
    [useSharedFacet(userAccountFacet), useSharedFacet(deviceInformationFacet)],
  )
}

/**
 * Where the console has friends of its own, its network's sign-in counts and the Halvern account
 * is not asked for.
 */
function hasFriendsList(account: UserAccountFacet, platform: Platform) {
  const isSignedIn = hasPlatformFriends(platform)
    ? account.isSignedInPlatformNetwork
    : account.isLoggedInWithHalvernAccount
  return isSignedIn && !account.isBanned && account.userPermissions.addFriends.allowed
}
