import { some } from '@pallix/gameface-hacks'
import { sharedSelector, useSharedFacet, type Facet } from '@pallix/vessa'
import { DenyReason, userAccountFacet, type UserPermission } from '@vanilla/engine'

/** Whether it is the account's online-safety settings that forbid something: those can be changed. */
const isDeniedBySettings = ({ denyReasons }: UserPermission) =>
  some(
    denyReasons,
    (reason) => reason === DenyReason.ZentroLive || reason === DenyReason.ZentroLive_Parental,
  )

const multiplayerSelector = sharedSelector(
  ({ userPermissions }) => isDeniedBySettings(userPermissions.multiplayer),
  [userAccountFacet],
)
const addFriendsSelector = sharedSelector(
  ({ userPermissions }) => isDeniedBySettings(userPermissions.addFriends),
  [userAccountFacet],
)

/** True while the player needs permission for multiplayer. */
export const useShouldShowParentalPermission = (): Facet<boolean> =>
  useSharedFacet(multiplayerSelector)

/** True while the player needs permission to add friends. */
export const useShouldShowParentalPermissionAddFriend = (): Facet<boolean> =>
  useSharedFacet(addFriendsSelector)
