/*
 * Keeps the account in two live facets, one for the user and one for online safety, and returns
 * functions that bring about sign-in, denial and bans. These write to the live objects, so the
 * page hears of each change without further calls. Links and permission checks are only logged.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  PLAYER_BANNED_FACET,
  PRIVACY_AND_ONLINE_SAFETY_FACET,
  USER_ACCOUNT_FACET,
  type DenyReason,
  type PlayerBannedFacet,
  type PrivacyAndOnlineSafetyFacet,
  type UserAccountFacet,
  type UserPermission,
} from '@vanilla/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { runTask } from '../tasks'

export const ZUID = '2535400000000001'

/**
 * Allowed means that no reason speaks against it: `permission()` allows, and a single reason
 * forbids.
 */
const permission = (...denyReasons: DenyReason[]): UserPermission => ({
  allowed: denyReasons.length === 0,
  denyReasons,
})

/** The player's account: signed in and free to do everything, until a situation says otherwise. */
export function account(game: Game, history: History) {
  const user = game.facet<UserAccountFacet>(USER_ACCOUNT_FACET, {
    isLoggedInWithHalvernAccount: true,
    isSignedInPlatformNetwork: true,
    currentZuid: ZUID,
    isBanned: false,
    banReason: '',
    banExpiration: '',
    hasValidCrossPlatformSkin: true,
    userPermissions: {
      multiplayer: permission(),
      addFriends: permission(),
      viewProfiles: permission(),
    },
    accountUnlinkState: FacetTaskState.IDLE,
    // The task keeps its progress in `accountUnlinkState`, and the player is signed out only when
    // it succeeds. Clearing the state before then cancels it.
    unlinkHalvernAccount() {
      runTask('unlinkHalvernAccount', this, 'accountUnlinkState', { done: signOut, time: 1500 })
    },
    clearAccountUnlinkState() {
      this.accountUnlinkState = FacetTaskState.IDLE
    },
    signOutOfHalvernAccount: () => signOut(),
    manageHalvernAccount: () => game.record('link', { link: 'account' }),
  })

  const safety = game.facet<PrivacyAndOnlineSafetyFacet>(PRIVACY_AND_ONLINE_SAFETY_FACET, {
    getClubCheckResult: true,
    getMultiplayerCheckResult: true,
    getAllowCapturesResult: true,
    checkClubAndMultiplayerPermissions: () => game.record('check-permissions', {}),
  })

  game.service<PlayerBannedFacet>(PLAYER_BANNED_FACET, {
    openBannedInfoPage: () => game.record('link', { link: 'banned' }),
  })

  // A declaration, so that the facet above can name it before this point; it uses `user` only when
  // called, after that is set.
  function signOut() {
    user.isLoggedInWithHalvernAccount = false
    user.currentZuid = ''
  }
  function signIn() {
    user.isLoggedInWithHalvernAccount = true
    user.currentZuid = ZUID
  }

  return {
    user,
    safety,
    signIn,
    signOut,
    /** What the game's own sign-in screen does: it goes on to where the player was sent from. */
    signInAndGoOn() {
      signIn()
      // The last entry is the sign-in screen itself. With `?redirectTo=/servers` it is replaced by
      // `/servers`, so going back doesn't lead to signing in again. Without a target it is
      // dropped, or, as the sole entry, replaced by `/`.
      const { search } = history.list[history.list.length - 1]
      const redirectTo = new URLSearchParams(search).get('redirectTo')
      if (redirectTo) history.replace(redirectTo, '')
      else if (history.list.length > 1) history.goBack()
      else history.replace('/', '')
    },
    /** Forbids what others can see of the player, or do together with them; allows it without a reason. */
    deny(...reasons: DenyReason[]) {
      // Both facets have to agree, so the reasons given here also decide the two check results
      // below. Each call replaces the earlier reasons instead of adding to them, and whether
      // captures are allowed stays as it was.
      user.userPermissions = {
        multiplayer: permission(...reasons),
        addFriends: permission(...reasons),
        viewProfiles: permission(...reasons),
      }
      const isAllowed = reasons.length === 0
      safety.getMultiplayerCheckResult = isAllowed
      safety.getClubCheckResult = isAllowed
    },
    /** Without a number of days it is for good. */
    ban(days?: number) {
      user.isBanned = true
      user.banReason = 'zentro.report.policyViolation'
      // `ban(2)` ends 172,800,000 ms from now, written as an ISO time; 0 counts as no number.
      user.banExpiration = days
        ? new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString()
        : 'Indefinite'
    },
  }
}
