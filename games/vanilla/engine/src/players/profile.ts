import { sharedFacet } from '@pallix/vessa'

/** What arrives later than the record that holds it. Until then there is nothing, or still what was there last. */
export type Loadable<T> = { loaded: true; data: T } | { loaded: false; data?: T }

export interface PlayerProfileFacet {
  /** The signed-in player's own; the game loads it without being asked. */
  currentPlayerProfile: PlayerProfileEntry
  /** The one asked for last. */
  loadedPlayerProfile: PlayerProfileEntry
  /** Either id may be empty. The second is that of an account on a console's own network. */
  loadProfile(zuid: string, platformId: string): void
}

export type PlayerProfileEntry = Loadable<PlayerProfile> & { error: ProfileError }

export interface PlayerProfile {
  zuid: string
  /** Not empty exactly when this is an account of a console's own network. */
  uuid: string
  displayName: string
  /** Empty unless shared. */
  realName: string
  /** Picture addresses; empty for none. */
  profilePic: string
  /** The whole figure. */
  avatar: string
  isOnline: boolean
  relation: RelationToCurrentUser
  isBlocked: boolean
  isMuted: boolean
  currentGame: PlayerCurrentGame
  /** A "qr://" address takes the colours as `foregroundColor` and `backgroundColor`. */
  qrCode: string
  url: string
}

export interface PlayerCurrentGame {
  /** Empty when there is nothing to join. */
  joinHandleId: string
  levelId: string
}

export enum RelationToCurrentUser {
  Self = 0,
  TwoWayFriend = 1,
  /** The viewer follows them. */
  Following = 2,
  /** They follow the viewer. */
  Follower = 3,
  Stranger = 4,
  Unknown = 5,
}

/** The game reports `UserNotFound`; the profile screen finds the others itself. */
export enum ProfileError {
  None = 0,
  UserNotFound = 1,
  NoInternet = 2,
  NotAllowedToViewProfilesAdult = 3,
  NotAllowedToViewProfilesChild = 4,
  NotLoggedInWithHVA = 5,
  LoggedInWithHVAButPlatformProfile = 6,
}

/** Where a profile was opened, for telemetry. */
export enum ProfileEntryPoint {
  FriendsDrawer = 'FriendsDrawer',
  Profile_FriendsList = 'Profile_FriendsList',
  Profile_FollowersList = 'Profile_FollowersList',
  Profile_CompareStatsCurrent = 'Profile_CompareStatsCurrent',
  Profile_CompareStatsLoaded = 'Profile_CompareStatsLoaded',
  AddFriends_Search = 'AddFriends_Search',
  AddFriends_RecommendedFriends = 'AddFriends_RecommendedFriends',
  AddFriends_RecentlyPlayedWith = 'AddFriends_RecentlyPlayedWith',
  AddFriends_Followers = 'AddFriends_Followers',
}

export const PLAYER_PROFILE_FACET = 'vanilla.playerProfile'
export const playerProfileFacet = sharedFacet<PlayerProfileFacet>(PLAYER_PROFILE_FACET)

export type PlayerStatisticsFacet = Loadable<ArrayLike<PlayerStatistic>> & {
  load(zuid: string): void
}

/** One figure of the player asked for, beside the signed-in player's. */
export interface PlayerStatistic {
  /** Translated already. */
  label: string
  icon: StatisticIcon
  /** The plain number, for comparisons. */
  valueRaw: number
  valueDisplay: string
  valueNarration: string
  currentUserValueRaw: number
  currentUserValueDisplay: string
  currentUserValueNarration: string
}

export enum StatisticIcon {
  Clock = 0,
  Boots = 1,
  Pickaxe = 2,
  Sword = 3,
}

export const PLAYER_STATISTICS_FACET = 'vanilla.playerStatistics'
export const playerStatisticsFacet = sharedFacet<PlayerStatisticsFacet>(PLAYER_STATISTICS_FACET)

/** Whether the signed-in player may see the other's profile. */
export type PlayerPrivacyFacet = Loadable<{ viewTargetProfile: boolean }> & {
  load(zuid: string): void
}

export const PLAYER_PRIVACY_FACET = 'vanilla.playerPrivacy'
export const playerPrivacyFacet = sharedFacet<PlayerPrivacyFacet>(PLAYER_PRIVACY_FACET)

/** The console account that a player has linked. Where there is none, it never loads. */
export type PlayerLinkedPlatformProfileFacet = Loadable<{
  displayName: string
  profilePic: string
}> & {
  load(zuid: string): void
}

export const PLAYER_LINKED_PLATFORM_PROFILE_FACET = 'vanilla.playerLinkedPlatformProfile'
export const playerLinkedPlatformProfileFacet = sharedFacet<PlayerLinkedPlatformProfileFacet>(
  PLAYER_LINKED_PLATFORM_PROFILE_FACET,
)
