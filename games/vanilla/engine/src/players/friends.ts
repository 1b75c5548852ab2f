import { slice } from '@pallix/gameface-hacks'
import { sharedFacet } from '@pallix/vessa'

export interface FriendsListFacet {
  /** Friends on the game's network; absent counts as none. */
  zntFriends?: ArrayLike<FriendsListPlayer> | null
  /** Friends on the console's own network; absent counts as none. */
  platformFriends?: ArrayLike<FriendsListPlayer> | null
  loadingState: FriendsLoadingState
}

export interface FriendsListPlayer {
  zuid: string
  /** Written with a capital T here, unlike in the other lists of players. */
  gamerTag: string
  gamerIcon: string
  isOnline: boolean
  /** Where the friend can be joined. Null or absent means nowhere; the empty text is a place. */
  playingOnServerId?: string | null
  titleHistory: PlayerTitleHistory
}

/** Whether a friend has played this game. */
export enum PlayerTitleHistory {
  Unknown = 0,
  NotPlayed = 1,
  HasPlayed = 2,
}

export enum FriendsLoadingState {
  Unavailable = 0,
  Loading = 1,
  Ready = 2,
  Error = 3,
}

export const FRIENDS_LIST_FACET = 'vanilla.friendsListFacet'
export const friendsListFacet = sharedFacet<FriendsListFacet>(FRIENDS_LIST_FACET)

export interface FriendsManagerFacet {
  /** Takes the id of the player who asks to be a friend. */
  acceptRequest(zuid: string): void
  rejectRequest(zuid: string): void
}

export const FRIENDS_MANAGER_FACET = 'vanilla.friendsManagerFacet'
export const friendsManagerFacet = sharedFacet<FriendsManagerFacet>(FRIENDS_MANAGER_FACET)

type Joinable = Pick<FriendsListPlayer, 'playingOnServerId'>

const isJoinable = ({ playingOnServerId }: Joinable) => (playingOnServerId ?? null) !== null

export const compareByJoinabledDescending = (a: Joinable, b: Joinable): number =>
  Number(isJoinable(b)) - Number(isJoinable(a))

/** A new list with the friends that can be joined first, otherwise in the game's order. */
export const sortOnlineFriends = <T extends Joinable>(friends: ArrayLike<T>): T[] =>
  slice(friends).sort(compareByJoinabledDescending)

/** A new list: the game's own cannot be joined. */
export const concatFriends = <T>(first: ArrayLike<T>, second: ArrayLike<T>): T[] => [
  ...slice(first),
  ...slice(second),
]
