/*
 * Holds the people around the player and keeps the friends lists in step with them. The array
 * everybody is the one shared state: social actions, the timer and the returned controls change
 * its entries and then call tell(), which rebuilds both friends lists and afterwards wakes the
 * listeners. Profiles, finding friends and reporting are given the same array, and the first two
 * also get follow to hear of changes. Whoever changes a person has to end with tell(), or the
 * lists keep showing the old state.
 */
import {
  FRIENDS_LIST_FACET,
  FRIENDS_MANAGER_FACET,
  FriendsLoadingState,
  PLAYER_SOCIAL_MANAGER_FACET,
  PlayerTitleHistory,
  type FriendsListFacet,
  type FriendsListPlayer,
  type FriendsManagerFacet,
  type PlayerSocialManagerFacet,
} from '@vanilla/engine'
import type { DeviceInformationFacet } from '@pallix/engine'
import type { Game } from '../game'
import { isLost } from '../tasks'
import { findingFriends } from './findingFriends'
import type { Person } from './person'
import { profiles } from './profiles'
import { reporting } from './reporting'

/**
 * Loaded eagerly and inlined, so a face is a plain string at once. The keys are the paths as
 * written here, with the leading dot and the extension.
 */
const faces = import.meta.glob<string>('./images/faces/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})

/**
 * Without details this is an offline friend who has played, since both follow flags start as true.
 * Details come last and override. Number 41 gives the zuid 2535400000001041; the sum stays below
 * the largest exact integer, so no digit is lost.
 */
const person = (number: number, name: string, details: Partial<Person> = {}): Person => ({
  zuid: String(2535400000001000 + number),
  name,
  face: faces[`./images/faces/${name}.png`],
  isOnline: false,
  place: null,
  hasPlayed: true,
  isFollowedByMe: true,
  isFollowingMe: true,
  isBlocked: false,
  isMuted: false,
  consoleId: '',
  isRecommended: false,
  ...details,
})

const recommended = [
  ...['ArcticFox', 'CopperKai', 'FoxAndFern', 'FoxTrotTom', 'MapleMoth', 'NightFox99'],
  ...['PaperFox', 'RedFoxRuby', 'SleepyFox', 'TidepoolTess', 'WillowWren', 'foxglove'],
]

/**
 * The order matters: comeOrGo takes the first match, the timer goes round in this order, and the
 * lists of whom others follow pick by index.
 */
const everybody = [
  person(1, 'MiraBuilds', { isOnline: true }),
  person(2, 'OakAndOtter', { isOnline: true }),
  person(3, 'LanternLou', { isOnline: true, place: 'lantern-bay' }),
  person(4, 'SaltySparrow'),
  person(5, 'TheLongestNameThatAPlayerMayHave'),
  person(6, 'quietpickaxe'),
  person(7, 'NeverPlayedThis', { isOnline: true, hasPlayed: false }),
  person(11, 'FernFollows', { isOnline: true, isFollowedByMe: false }),
  person(12, 'PassingPeter', { isFollowedByMe: false, isFollowingMe: false }),
  person(21, 'CouchCaptain', { isOnline: true, consoleId: 'couch-captain' }),
  person(22, 'PadAndPillow', { consoleId: 'pad-and-pillow' }),
  ...recommended.map((name, index) =>
    person(41 + index, name, {
      isFollowedByMe: false,
      isFollowingMe: false,
      isRecommended: true,
    }),
  ),
]

export const findPerson = (name: string) => everybody.find((person) => person.name === name)

/** How often somebody comes or goes. Longer than a journey takes, so that none has to expect it. */
const BUSTLE = 45_000

/**
 * Friendship needs both directions; one alone makes a follower or somebody followed.
 */
const isFriend = ({ isFollowedByMe, isFollowingMe }: Person) => isFollowedByMe && isFollowingMe

/**
 * A place is passed on only while the person is online, so a friend who leaves cannot be joined
 * any more.
 */
const toFriend = (person: Person): FriendsListPlayer => ({
  zuid: person.zuid,
  gamerTag: person.name,
  gamerIcon: person.face,
  isOnline: person.isOnline,
  playingOnServerId: person.isOnline ? person.place : null,
  titleHistory: person.hasPlayed ? PlayerTitleHistory.HasPlayed : PlayerTitleHistory.NotPlayed,
})

/** Whom the player knows, and what the two think of each other. */
export function people(game: Game, device: DeviceInformationFacet) {
  const friends = game.facet<FriendsListFacet>(FRIENDS_LIST_FACET, {
    zntFriends: [],
    platformFriends: [],
    loadingState: FriendsLoadingState.Ready,
  })
  const listeners: (() => void)[] = []

  // While the list is loading or has failed, both lists are empty, but the listeners are still
  // called. They come last so that they find the new lists.
  function tell() {
    const known =
      friends.loadingState === FriendsLoadingState.Ready ? everybody.filter(isFriend) : []
    friends.zntFriends = known.filter(({ consoleId }) => !consoleId).map(toFriend)
    friends.platformFriends = known.filter(({ consoleId }) => consoleId).map(toFriend)
    for (const listener of listeners) listener()
  }
  // An unknown zuid changes nobody, yet everything is told again.
  function change(zuid: string, details: Partial<Person>) {
    const person = everybody.find((person) => person.zuid === zuid)
    if (person) Object.assign(person, details)
    tell()
  }
  /** Calls at once, and again whenever something has changed between people. */
  function follow(listener: () => void) {
    listeners.push(listener)
    listener()
  }
  /** The first friend who is away comes online, or the first who is there leaves. */
  function comeOrGo(isOnline: boolean) {
    const friend = everybody.find((person) => isFriend(person) && person.isOnline !== isOnline)
    if (friend) change(friend.zuid, { isOnline })
  }

  game.service<PlayerSocialManagerFacet>(PLAYER_SOCIAL_MANAGER_FACET, {
    addFriend(zuid, location) {
      // Recorded before the request can get lost, so the log shows it even when nothing changes.
      // The other requests that can get lost do the same.
      game.record('add-friend', { zuid, location })
      if (isLost('addFriend')) return
      // Sets one direction. FernFollows, who already follows the player, becomes a friend at once;
      // PassingPeter does not until he follows back.
      change(zuid, { isFollowedByMe: true })
    },
    removeFriend(zuid) {
      game.record('remove-friend', { zuid })
      if (isLost('removeFriend')) return
      // The other direction stays, so a former friend remains a follower.
      change(zuid, { isFollowedByMe: false })
    },
    block: (zuid) => change(zuid, { isBlocked: true }),
    unblock: (zuid) => change(zuid, { isBlocked: false }),
    mute: (zuid) => change(zuid, { isMuted: true }),
    unmute: (zuid) => change(zuid, { isMuted: false }),
  })
  game.service<FriendsManagerFacet>(FRIENDS_MANAGER_FACET, {
    acceptRequest(zuid) {
      game.record('accept-request', { zuid })
      if (isLost('acceptRequest')) return
      change(zuid, { isFollowedByMe: true, isFollowingMe: true })
    },
    rejectRequest(zuid) {
      game.record('reject-request', { zuid })
      if (isLost('rejectRequest')) return
      change(zuid, { isFollowingMe: false })
    },
  })

  tell()
  let turn = 0
  setInterval(() => {
    const known = everybody.filter(isFriend)
    // Without friends the remainder below would be NaN and there would be nobody to take apart.
    if (known.length === 0) return
    // Goes round the friends in turn and flips one each time. Friends are gathered anew on each
    // tick, so the round adapts when some are won or lost. The first tick takes MiraBuilds offline
    // if nothing has changed before.
    const { zuid, isOnline } = known[turn++ % known.length]
    change(zuid, { isOnline: !isOnline })
  }, BUSTLE)

  return {
    friends,
    profiles: profiles(game, everybody, follow),
    finding: findingFriends(game, device, everybody, follow),
    reporting: reporting(game, everybody),
    comeOrGo,
    /** As many friends whom the drawer shows: beyond those there are, they resemble each other. */
    have(count: number) {
      const known = everybody.filter(
        (person) => isFriend(person) && person.hasPlayed && !person.consoleId,
      )
      // Adds copies until there are count friends, and nobody if there are enough. At first six
      // people qualify, so have(8) adds "MiraBuilds 2" and "OakAndOtter 2", with "-2" after their
      // zuids; a thirteenth would be "MiraBuilds 3". The array known is a result of its own and
      // does not grow with the pushes.
      for (let index = known.length; index < count; index++) {
        const { zuid, name, ...details } = known[index % known.length]
        const copy = Math.floor(index / known.length) + 1
        everybody.push({ ...details, zuid: `${zuid}-${copy}`, name: `${name} ${copy}` })
      }
      tell()
    },
    loseFriends() {
      for (const person of everybody) person.isFollowedByMe = false
      tell()
    },
    /** The list is asked for again, and takes so long. */
    loadFriends(milliseconds: number) {
      // The state has to change before tell(), which reads it to decide whether the lists are
      // empty or filled.
      friends.loadingState = FriendsLoadingState.Loading
      tell()
      setTimeout(() => {
        friends.loadingState = FriendsLoadingState.Ready
        tell()
      }, milliseconds)
    },
    failToLoadFriends() {
      friends.loadingState = FriendsLoadingState.Error
      tell()
    },
  }
}
