import { sharedFacet } from '@pallix/vessa'
import type { ZentroAPICallResult } from '../types'

export interface SocialPlayerListFacet {
  playerList: ArrayLike<SocialListPlayer>
  isLoading: boolean
}

export interface SocialListPlayer {
  zuid: string
  gamertag: string
  gamerIcon: string
  isOnline: boolean
  /** The signed-in player has added this one; both ways make friends. */
  isFollowedByMe: boolean
  isFollowingMe: boolean
}

/** Who follows the signed-in player. */
export const FOLLOWERS_LIST_FACET = 'vanilla.followersList'
export const followersListFacet = sharedFacet<SocialPlayerListFacet>(FOLLOWERS_LIST_FACET)

/** Whom any one player follows. */
export interface PlayerFollowingListFacet extends SocialPlayerListFacet {
  load(zuid: string): void
}

export const PLAYER_FOLLOWING_LIST_FACET = 'vanilla.playerFollowingList'
export const playerFollowingListFacet = sharedFacet<PlayerFollowingListFacet>(
  PLAYER_FOLLOWING_LIST_FACET,
)

export const RECENTLY_PLAYED_WITH_LIST_FACET = 'vanilla.recentlyPlayedWithList'
export const recentlyPlayedWithListFacet = sharedFacet<SocialPlayerListFacet>(
  RECENTLY_PLAYED_WITH_LIST_FACET,
)

export const RECOMMENDED_FRIENDS_LIST_FACET = 'vanilla.recommendedFriendsList'
export const recommendedFriendsListFacet = sharedFacet<SocialPlayerListFacet>(
  RECOMMENDED_FRIENDS_LIST_FACET,
)

export interface GamertagSearchFacet {
  search(text: string): void
  searchResults: ArrayLike<SocialListPlayer>
  isLoading: boolean
  /** Show the results however short the text is. */
  searchResultsOverride: boolean
  zentroAPICallResult: ZentroAPICallResult
}

export const GAMERTAG_SEARCH_FACET = 'vanilla.gamertagSearch'
export const gamertagSearchFacet = sharedFacet<GamertagSearchFacet>(GAMERTAG_SEARCH_FACET)

/** What a player does about another. The lists and profiles change once the game has done it. */
export interface PlayerSocialManagerFacet {
  addFriend(zuid: string, location: AddedFriendLocation): void
  removeFriend(zuid: string): void
  block(zuid: string): void
  unblock(zuid: string): void
  mute(zuid: string): void
  unmute(zuid: string): void
}

/** Where a friend was added. */
export enum AddedFriendLocation {
  ADDFRIENDS_RECOMMENDEDFRIENDS = 0,
  ADDFRIENDS_RECENTLYPLAYEDWITH = 1,
  ADDFRIENDS_FOLLOWERS = 2,
  ADDFRIENDS_SEARCH = 3,
  PROFILE_MAIN = 4,
  /** The game's older screens. */
  JSONUI = 5,
  PROFILE_FRIENDSLIST = 6,
  PROFILE_FOLLOWERSLIST = 7,
}

export const PLAYER_SOCIAL_MANAGER_FACET = 'vanilla.playerSocialManager'
export const playerSocialManagerFacet = sharedFacet<PlayerSocialManagerFacet>(
  PLAYER_SOCIAL_MANAGER_FACET,
)
