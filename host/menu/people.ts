import {
  FRIENDS_LIST_FACET,
  FriendsLoadingState,
  PlayerTitleHistory,
  type FriendsListFacet,
  type FriendsListPlayer,
} from '@vanilla/engine'
import type { Game } from '../game'

/** A small face in a colour of its own. */
const face = (skin: string, hair: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8" shape-rendering="crispEdges"><path fill="${skin}" d="M0 0h8v8H0z"/><path fill="${hair}" d="M0 0h8v2H7v1H6V2H1v2H0z"/><path fill="#fff" d="M1 4h2v1H1zM5 4h2v1H5z"/><path fill="#223" d="M2 4h1v1H2zM5 4h1v1H5zM3 6h2v1H3z"/></svg>`,
  )}`

const friend = (
  zuid: number,
  gamerTag: string,
  gamerIcon: string,
  details: Partial<FriendsListPlayer> = {},
): FriendsListPlayer => ({
  zuid: String(2535400000001000 + zuid),
  gamerTag,
  gamerIcon,
  isOnline: false,
  playingOnServerId: null,
  titleHistory: PlayerTitleHistory.HasPlayed,
  ...details,
})

const onNetwork = [
  friend(1, 'MiraBuilds', face('#e0ac82', '#6b3a1e'), { isOnline: true }),
  friend(2, 'OakAndOtter', face('#8d5a3b', '#1d1a1a'), { isOnline: true }),
  friend(3, 'LanternLou', face('#f1c9a5', '#c8872e'), {
    isOnline: true,
    playingOnServerId: 'lantern-bay',
  }),
  friend(4, 'SaltySparrow', face('#c68e62', '#35506b')),
  friend(5, 'TheLongestNameThatAPlayerMayHave', face('#f1c9a5', '#a83232')),
  friend(6, 'quietpickaxe', face('#5d3b28', '#d8d8d8')),
  friend(7, 'NeverPlayedThis', face('#e0ac82', '#4d7a3a'), {
    isOnline: true,
    titleHistory: PlayerTitleHistory.NotPlayed,
  }),
]

/** Consoles with a network of their own have these as well. */
const onConsole = [
  friend(21, 'CouchCaptain', face('#c68e62', '#e7c64b'), { isOnline: true }),
  friend(22, 'PadAndPillow', face('#8d5a3b', '#7a4da8')),
]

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
