/*
 * Picks the one screen the friends drawer shows, out of an ordered table of conditions. The hook
 * gathers feature flag, account, device, friends and sign-in values into one plain object, and a
 * lookup walks the table from the top until a condition holds. It is worked out again whenever one
 * of the facets or the flag changes. Order carries meaning: an earlier entry hides every later
 * one, so a new state has to be placed by its precedence.
 */
import type { Platform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { some } from '@pallix/gameface-hacks'
import { useFacetMemo, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  DenyReason,
  FeatureFlag,
  FriendsLoadingState,
  friendsListFacet,
  useFeatureFlag,
  userAccountFacet,
  type UserAccountFacet,
} from '@vanilla/engine'
import { SignInPromptLocation, useGetFriends, useShouldShowLoginPrompt } from '@vanilla/ui'
import { halvernGuests, platformGuests } from '../../helper/guests'
import { useTimeout } from '../../hooks'

const FRIENDS_LOADING_TIMEOUT = 10_000

/**
 * 'friends-list' has no condition in the table, as it is what remains when none applies. The
 * strings of the other states stand in the table or come from the guest entries spread into it.
 */
export type DrawerContentState =
  | 'under-construction'
  | 'offline'
  | 'hva-guest-nintendo'
  | 'hva-guest-playstation'
  | 'platform-guest-nintendo'
  | 'platform-guest-playstation'
  | 'login-prompt'
  | 'banned'
  | 'add-friends-parental-online-safety'
  | 'add-friends-online-safety'
  | 'empty-friends-list'
  | 'error-on-loading'
  | 'friends-list'

/**
 * A snapshot of plain values, so that the conditions can be tested without facets or hooks.
 */
interface Circumstances {
  hasFriendsDrawer: boolean
  isOnline: boolean
  platform: Platform
  account: UserAccountFacet
  mustSignIn: boolean
  loadingState: FriendsLoadingState
  /** The friends have taken longer to load than they may. */
  isLate: boolean
  /** They are there, and there are none. */
  isEmpty: boolean
}

const mayNotAddFriends = ({ userPermissions }: UserAccountFacet, reason: DenyReason) =>
  some(userPermissions.addFriends.denyReasons, (denyReason) => denyReason === reason)

/** What stands between the player and their friends: the first that applies. */
const states: readonly (readonly [DrawerContentState, (now: Circumstances) => boolean])[] = [
  ['under-construction', (now) => !now.hasFriendsDrawer],
  ['offline', (now) => !now.isOnline],
  ...halvernGuests,
  ...platformGuests,
  ['login-prompt', (now) => now.mustSignIn],
  ['banned', ({ account }) => account.isBanned],
  [
    'add-friends-parental-online-safety',
    ({ account, isEmpty }) => isEmpty && mayNotAddFriends(account, DenyReason.ZentroLive_Parental),
  ],
  [
    'add-friends-online-safety',
    ({ account, isEmpty }) => isEmpty && mayNotAddFriends(account, DenyReason.ZentroLive),
  ],
  ['empty-friends-list', (now) => now.isEmpty],
  [
    'error-on-loading',
    ({ loadingState, isLate }) =>
      loadingState === FriendsLoadingState.Error ||
      (isLate && loadingState !== FriendsLoadingState.Ready),
  ],
]

/**
 * For example, a player who is offline and also banned gets 'offline', since that entry stands
 * first. Friends that are neither loaded, late nor failed match nothing here and give
 * 'friends-list', so that state also covers the time of loading.
 */
const getDrawerContentState = (now: Circumstances): DrawerContentState =>
  states.find(([, applies]) => applies(now))?.[0] ?? 'friends-list'

export function useDrawerContentState(): Facet<DrawerContentState> {
  const hasFriendsDrawer = useFeatureFlag(FeatureFlag.FriendsDrawer)
  const { isReady, friendsOnline, friendsOffline } = useGetFriends()
  // The facets must stand in the same order as the parameters of the function. The flag is a plain
  // value and so belongs to the dependencies instead. Empty lists count as empty only once isReady
  // is true; before that they merely have not arrived.
  return useFacetMemo(
    (account, device, friendsList, mustSignIn, isLate, isReady, online, offline) =>
      getDrawerContentState({
        hasFriendsDrawer,
        isOnline: device.isOnline,
        platform: device.platform,
        account,
        mustSignIn,
        loadingState: friendsList.loadingState,
        isLate,
        isEmpty: isReady && online.length === 0 && offline.length === 0,
      }),
    [hasFriendsDrawer],
    [
      useSharedFacet(userAccountFacet),
      useSharedFacet(deviceInformationFacet),
      useSharedFacet(friendsListFacet),
      useShouldShowLoginPrompt(SignInPromptLocation.FRIENDS),
      useTimeout(isReady, FRIENDS_LOADING_TIMEOUT),
      isReady,
      friendsOnline,
      friendsOffline,
    ],
  )
}
