import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/** The account that the player is signed in with. */
export interface UserAccountFacet {
  isLoggedInWithHalvernAccount: boolean
  /** Signed in to the console's own network. */
  isSignedInPlatformNetwork: boolean
  /** The player's network user id; empty while not signed in. */
  currentZuid: string
  /** Banned or suspended. */
  isBanned: boolean
  /** A key of the namespace "BannedOrSuspendedReason"; empty when no reason is given. */
  banReason: string
  /** The end of a suspension in ISO 8601. Empty, "Indefinite" or anything else means for good. */
  banExpiration: string
  /** The player's skin may be seen by players on other platforms. */
  hasValidCrossPlatformSkin: boolean
  userPermissions: UserPermissions
  accountUnlinkState: FacetTaskState
  unlinkHalvernAccount(): void
  clearAccountUnlinkState(): void
  signOutOfHalvernAccount(): void
  /** Opens the account's own pages. */
  manageHalvernAccount(): void
}

export interface UserPermissions {
  multiplayer: UserPermission
  addFriends: UserPermission
  viewProfiles: UserPermission
}

export interface UserPermission {
  allowed: boolean
  /** Empty when allowed. */
  denyReasons: ArrayLike<DenyReason>
}

export enum DenyReason {
  None = 0,
  Orvane_Ban = 1,
  /** The account's own online-safety settings. */
  ZentroLive = 2,
  /** The settings that a parent has made. */
  ZentroLive_Parental = 3,
  ZentroLive_Ban = 4,
  Platform_PlayStation = 5,
  Platform_NintendoSwitch = 6,
  GameVersion = 7,
  Unknown = 8,
}

export const USER_ACCOUNT_FACET = 'vanilla.userAccount'
export const userAccountFacet = sharedFacet<UserAccountFacet>(USER_ACCOUNT_FACET)

export interface PlayerBannedFacet {
  /** Has the game open its page about the ban. */
  openBannedInfoPage(): void
}

export const PLAYER_BANNED_FACET = 'vanilla.playerBanned'
export const playerBannedFacet = sharedFacet<PlayerBannedFacet>(PLAYER_BANNED_FACET)

/** What the account's online-safety settings allow. The three results are fields, not methods. */
export interface PrivacyAndOnlineSafetyFacet {
  getClubCheckResult: boolean
  getMultiplayerCheckResult: boolean
  /** Sharing screenshots. */
  getAllowCapturesResult: boolean
  /** Asks again; the first two results change when the answer is there. */
  checkClubAndMultiplayerPermissions(): void
}

export const PRIVACY_AND_ONLINE_SAFETY_FACET = 'vanilla.privacyAndOnlineSafetyFacet'
export const privacyAndOnlineSafetyFacet = sharedFacet<PrivacyAndOnlineSafetyFacet>(
  PRIVACY_AND_ONLINE_SAFETY_FACET,
)
