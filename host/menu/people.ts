import {
  FRIENDS_LIST_FACET,
  FriendsLoadingState,
  PlayerTitleHistory,
  type FriendsListFacet,
  type FriendsListPlayer,
} from '@vanilla/engine'
import type { Game } from '../game'

const faces = import.meta.glob<string>('./images/faces/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})

const friend = (
  zuid: number,
  gamerTag: string,
  details: Partial<FriendsListPlayer> = {},
): FriendsListPlayer => ({
  zuid: String(2535400000001000 + zuid),
  gamerTag,
  gamerIcon: faces[`./images/faces/${gamerTag}.png`],
  isOnline: false,
  playingOnServerId: null,
  titleHistory: PlayerTitleHistory.HasPlayed,
  ...details,
})

const onNetwork = [
  friend(1, 'MiraBuilds', { isOnline: true }),
  friend(2, 'OakAndOtter', { isOnline: true }),
  friend(3, 'LanternLou', {
    isOnline: true,
    playingOnServerId: 'lantern-bay',
  }),
  friend(4, 'SaltySparrow'),
  friend(5, 'TheLongestNameThatAPlayerMayHave'),
  friend(6, 'quietpickaxe'),
  friend(7, 'NeverPlayedThis', {
    isOnline: true,
    titleHistory: PlayerTitleHistory.NotPlayed,
  }),
]

/** Consoles with a network of their own have these as well. */
const onConsole = [friend(21, 'CouchCaptain', { isOnline: true }), friend(22, 'PadAndPillow')]

/** Who the player knows. */
export function people(game: Game) {
  const friends = game.facet<FriendsListFacet>(FRIENDS_LIST_FACET, {
    zntFriends: onNetwork,
    platformFriends: onConsole,
    loadingState: FriendsLoadingState.Ready,
  })
  return {
    friends,
    /** The first friend who is away comes online, or the first who is there leaves. */
    comeOrGo(isOnline: boolean) {
      const friend = friends.zntFriends?.find((friend) => friend.isOnline !== isOnline)
      if (friend) friend.isOnline = isOnline
    },
    /** The list is asked for again, and takes so long. */
    loadFriends(milliseconds: number) {
      const { zntFriends, platformFriends } = friends
      friends.loadingState = FriendsLoadingState.Loading
      friends.zntFriends = friends.platformFriends = []
      setTimeout(() => {
        friends.zntFriends = zntFriends
        friends.platformFriends = platformFriends
        friends.loadingState = FriendsLoadingState.Ready
      }, milliseconds)
    },
  }
}
