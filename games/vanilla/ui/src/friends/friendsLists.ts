import {
  isNintendoPlatform,
  isPlaystationPlatform,
  type Platform,
} from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { filter } from '@pallix/gameface-hacks'
import { sharedSelector, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  concatFriends,
  FriendsLoadingState,
  friendsListFacet,
  PlayerTitleHistory,
  userAccountFacet,
  type FriendsListFacet,
  type FriendsListPlayer,
  type UserAccountFacet,
} from '@vanilla/engine'

/** Consoles with a network of their own have friends of their own, too. */
export const hasPlatformFriends = (platform: Platform) =>
  isPlaystationPlatform(platform) || isNintendoPlatform(platform)

const includePlatformFriends = sharedSelector(
  ({ platform }) => hasPlatformFriends(platform),
  [deviceInformationFacet],
)

/** True where the console's own friends stand beside those of the network. */
export const useIncludePlatformFriends = (): Facet<boolean> =>
  useSharedFacet(includePlatformFriends)

/** A new list. Who is a friend on both networks is in it twice. */
export const getAllFriends = (
  { zntFriends, platformFriends }: Pick<FriendsListFacet, 'zntFriends' | 'platformFriends'>,
  { isLoggedInWithHalvernAccount }: Pick<UserAccountFacet, 'isLoggedInWithHalvernAccount'>,
  includePlatformFriends: boolean,
): FriendsListPlayer[] =>
  concatFriends(
    (isLoggedInWithHalvernAccount && zntFriends) || [],
    (includePlatformFriends && platformFriends) || [],
  )

// Made once for everybody who shows friends: the drawer, its button and the list.
const friends = sharedSelector(getAllFriends, [
  friendsListFacet,
  userAccountFacet,
  includePlatformFriends,
])
const friendsWho = (areOnline: boolean) =>
  sharedSelector(
    (friends) =>
      filter(
        friends,
        ({ isOnline, titleHistory }) =>
          isOnline === areOnline && titleHistory === PlayerTitleHistory.HasPlayed,
      ),
    [friends],
  )
const friendsOnline = friendsWho(true)
const friendsOffline = friendsWho(false)
const isLoading = sharedSelector(
  ({ loadingState }) => loadingState === FriendsLoadingState.Loading,
  [friendsListFacet],
)
const isReady = sharedSelector(
  ({ loadingState }) => loadingState === FriendsLoadingState.Ready,
  [friendsListFacet],
)

/** The player's friends. Those who have never played are in neither of the two shorter lists. */
export const useGetFriends = () => ({
  friends: useSharedFacet(friends),
  friendsOnline: useSharedFacet(friendsOnline),
  friendsOffline: useSharedFacet(friendsOffline),
  isLoading: useSharedFacet(isLoading),
  isReady: useSharedFacet(isReady),
})
