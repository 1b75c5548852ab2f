/*
 * Answers what players can see of each other: profiles, statistics, whom they follow, followers,
 * achievements, privacy and linked accounts. Most loads first clear the facet or mark it as
 * loading and fill it when arriveLater reports done, so a page passes through a waiting state. The
 * data is derived from the shared list of people at the moment of arrival. A listener given to
 * follow refreshes the followers, the followed and the loaded profile whenever people change.
 */
import {
  AchievementFacetStatus,
  FOLLOWERS_LIST_FACET,
  PLAYER_ACHIEVEMENTS_FACET,
  PLAYER_FOLLOWING_LIST_FACET,
  PLAYER_LINKED_PLATFORM_PROFILE_FACET,
  PLAYER_PRIVACY_FACET,
  PLAYER_PROFILE_FACET,
  PLAYER_STATISTICS_FACET,
  ProfileError,
  RelationToCurrentUser,
  StatisticIcon,
  type PlayerAchievementsFacet,
  type PlayerFollowingListFacet,
  type PlayerLinkedPlatformProfileFacet,
  type PlayerPrivacyFacet,
  type PlayerProfile,
  type PlayerProfileEntry,
  type PlayerProfileFacet,
  type PlayerStatistic,
  type PlayerStatisticsFacet,
  type SocialListPlayer,
  type SocialPlayerListFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { arriveLater } from '../tasks'
import { ZUID as MY_ZUID } from './account'
import { achievementsData } from './achievements'
import type { Person } from './person'

const images = import.meta.glob<string>('./images/{faces,figures}/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})

export const MY_NAME = 'RowanHere'

/** Lets nobody look at their profile. */
const PRIVATE = 'quietpickaxe'
/** Has linked the account of a console. */
const LINKED = 'OakAndOtter'

/**
 * Gives a value to each field of a profile, so that the profiles built on it name only what they
 * know.
 */
const nobody: PlayerProfile = {
  ...{ zuid: '', uuid: '', displayName: '', realName: '', profilePic: '', avatar: '' },
  ...{ isOnline: false, isBlocked: false, isMuted: false },
  relation: RelationToCurrentUser.Unknown,
  currentGame: { joinHandleId: '', levelId: '' },
  qrCode: '',
  url: '',
}

/**
 * A name without a picture gets an empty string. That happens to copied friends such as
 * "MiraBuilds 2", whose name matches no file.
 */
const looksOf = (name: string) => ({
  displayName: name,
  profilePic: images[`./images/faces/${name}.png`] ?? '',
  avatar: images[`./images/figures/${name}.png`] ?? '',
  qrCode: `qr://pallix.example/players/${name}`,
  url: `https://pallix.example/players/${name}`,
})

const myself: PlayerProfile = {
  ...nobody,
  ...looksOf(MY_NAME),
  zuid: MY_ZUID,
  realName: 'Rowan Field',
  isOnline: true,
  relation: RelationToCurrentUser.Self,
}

/**
 * FernFollows, who follows without being followed, is a Follower, and PassingPeter a Stranger.
 * Being blocked or muted has no influence here.
 */
function relationTo({ isFollowedByMe, isFollowingMe }: Person) {
  if (isFollowedByMe && isFollowingMe) return RelationToCurrentUser.TwoWayFriend
  if (isFollowedByMe) return RelationToCurrentUser.Following
  return isFollowingMe ? RelationToCurrentUser.Follower : RelationToCurrentUser.Stranger
}

function toProfile(person: Person): PlayerProfile {
  // Offline or without a place, this is an empty string. LanternLou, online in lantern-bay, gets
  // that id both for joining and as the level.
  const place = (person.isOnline && person.place) || ''
  return {
    ...nobody,
    ...looksOf(person.name),
    zuid: person.zuid,
    uuid: person.consoleId,
    isOnline: person.isOnline,
    relation: relationTo(person),
    isBlocked: person.isBlocked,
    isMuted: person.isMuted,
    currentGame: { joinHandleId: place, levelId: place },
  }
}

export const toSocialPlayer = (person: Person): SocialListPlayer => ({
  zuid: person.zuid,
  gamertag: person.name,
  gamerIcon: person.face,
  isOnline: person.isOnline,
  isFollowedByMe: person.isFollowedByMe,
  isFollowingMe: person.isFollowingMe,
})

const meAsSocialPlayer: SocialListPlayer = {
  ...{ zuid: MY_ZUID, gamertag: MY_NAME, gamerIcon: myself.profilePic, isOnline: true },
  ...{ isFollowedByMe: false, isFollowingMe: false },
}

/** The same figures for the same player each time, below the viewer's own or above them. */
function getStatistics(zuid: string): PlayerStatistic[] {
  // The viewer has a share of 1. For others it comes from the last two digits of the zuid, so it
  // never changes: ending in 02 gives 0.3 + 0.34 = 0.64 and 520 of 812 hours, ending in 41 gives
  // 1.15 and 934 hours.
  const share = zuid === MY_ZUID ? 1 : 0.3 + 0.17 * (Number(zuid.slice(-2)) % 9)
  const statistic = (label: string, icon: StatisticIcon, own: number, unit: string) => {
    const value = Math.round(own * share)
    const write = (amount: number) => amount.toLocaleString('en')
    return {
      label,
      icon,
      valueRaw: value,
      valueDisplay: write(value),
      valueNarration: `${write(value)} ${unit}`,
      currentUserValueRaw: own,
      currentUserValueDisplay: write(own),
      currentUserValueNarration: `${write(own)} ${unit}`,
    }
  }
  return [
    statistic('Time played', StatisticIcon.Clock, 812, 'hours'),
    statistic('Distance travelled', StatisticIcon.Boots, 413_060, 'metres'),
    statistic('Blocks mined', StatisticIcon.Pickaxe, 96_204, 'blocks'),
    statistic('Monsters defeated', StatisticIcon.Sword, 1377, 'monsters'),
  ]
}

/** Before something has loaded, there is nothing to read. */
const notLoaded = { loaded: false, data: undefined } as const
const entryOf = (data: PlayerProfile): PlayerProfileEntry => ({
  ...{ loaded: true, error: ProfileError.None },
  data,
})

/** What players can learn of each other. */
export function profiles(
  game: Game,
  everybody: readonly Readonly<Person>[],
  follow: (listener: () => void) => void,
) {
  const profiles = game.facet<PlayerProfileFacet>(PLAYER_PROFILE_FACET, {
    currentPlayerProfile: { ...notLoaded, error: ProfileError.None },
    loadedPlayerProfile: { ...notLoaded, error: ProfileError.None },
    loadProfile(zuid, platformId) {
      // Serves both a load that fails and one that arrives without finding anybody.
      const fail = () =>
        (this.loadedPlayerProfile = { ...notLoaded, error: ProfileError.UserNotFound })
      // Drops the former profile first, so it is not shown under the next player while loading.
      this.loadedPlayerProfile = { ...notLoaded, error: ProfileError.None }
      arriveLater('loadProfile', {
        done: () => {
          // Looked up on arrival and not when asked, so changes made in the meantime are included.
          const data = findProfile(zuid, platformId)
          if (data) this.loadedPlayerProfile = entryOf(data)
          else fail()
        },
        failed: fail,
      })
    },
  })
  /** Nobody asks for the player's own: it comes by itself, after so many milliseconds. */
  const loadOwnProfile = (time?: number) =>
    arriveLater('loadOwnProfile', {
      time,
      done: () => (profiles.currentPlayerProfile = entryOf(myself)),
    })
  loadOwnProfile()
  // The zuid decides when there is one, and the platform id counts only without it. An empty
  // platform id must not match, or it would find the first person who has no console id.
  function findProfile(zuid: string, platformId: string) {
    if (zuid === MY_ZUID) return myself
    const person = everybody.find((person) =>
      zuid ? person.zuid === zuid : person.consoleId === platformId && platformId !== '',
    )
    return person && toProfile(person)
  }

  const statistics = game.facet<PlayerStatisticsFacet>(PLAYER_STATISTICS_FACET, {
    ...notLoaded,
    load(zuid) {
      Object.assign(this, notLoaded)
      arriveLater('loadStatistics', {
        done: () => Object.assign(this, { loaded: true, data: getStatistics(zuid) }),
      })
    },
  })

  // Whose list is shown at present. It changes when the new list arrives, so a refresh during
  // loading still rebuilds the list that is on show.
  let followingOf = MY_ZUID
  const following = game.facet<PlayerFollowingListFacet>(PLAYER_FOLLOWING_LIST_FACET, {
    isLoading: false,
    playerList: [],
    load(zuid) {
      this.isLoading = true
      arriveLater('loadFollowing', {
        done: () => {
          followingOf = zuid
          this.playerList = getFollowing()
          this.isLoading = false
        },
      })
    },
  })
  // For the player this follows the real flags. For others it is made up: people at even places in
  // everybody, without the person themselves and without recommended strangers. For MiraBuilds
  // that is the player first, since she follows them, and then LanternLou and others. The made-up
  // part ignores who follows whom.
  function getFollowing() {
    if (followingOf === MY_ZUID) {
      return everybody.filter(({ isFollowedByMe }) => isFollowedByMe).map(toSocialPlayer)
    }
    const person = everybody.find(({ zuid }) => zuid === followingOf)
    // Everybody follows every second person, and some follow the player too.
    const others = everybody.filter(
      (other, index) => person !== other && index % 2 === 0 && !other.isRecommended,
    )
    return [...(person?.isFollowingMe ? [meAsSocialPlayer] : []), ...others.map(toSocialPlayer)]
  }

  // Has no load of its own; the listener below fills it.
  const followers = game.facet<SocialPlayerListFacet>(FOLLOWERS_LIST_FACET, {
    isLoading: false,
    playerList: [],
  })

  game.facet<PlayerAchievementsFacet>(PLAYER_ACHIEVEMENTS_FACET, {
    status: AchievementFacetStatus.LOADING,
    load() {
      this.status = AchievementFacetStatus.LOADING
      arriveLater('loadAchievements', {
        done: () => {
          this.data = achievementsData()
          this.status = AchievementFacetStatus.LOADED
        },
      })
    },
  })

  // Ties a zuid to one of the special names above. An unknown zuid gives false, so its profile may
  // be viewed and it has no linked account.
  const isCalled = (zuid: string, name: string) =>
    everybody.some((person) => person.zuid === zuid && person.name === name)

  game.facet<PlayerPrivacyFacet>(PLAYER_PRIVACY_FACET, {
    ...notLoaded,
    load(zuid) {
      Object.assign(this, notLoaded)
      arriveLater('loadPrivacy', {
        done: () =>
          Object.assign(this, {
            loaded: true,
            data: { viewTargetProfile: !isCalled(zuid, PRIVATE) },
          }),
      })
    },
  })
  game.facet<PlayerLinkedPlatformProfileFacet>(PLAYER_LINKED_PLATFORM_PROFILE_FACET, {
    ...notLoaded,
    load(zuid) {
      Object.assign(this, notLoaded)
      arriveLater('loadLinkedProfile', {
        done: () => {
          // Without a linked account the facet stays as not loaded.
          if (!isCalled(zuid, LINKED)) return
          const { displayName, profilePic } = looksOf('CouchCaptain')
          Object.assign(this, { loaded: true, data: { displayName, profilePic } })
        },
      })
    },
  })

  // Runs at once as well, which fills both lists for the first time. It therefore has to come
  // after the facets that it writes to.
  follow(() => {
    followers.playerList = everybody
      .filter(({ isFollowingMe, consoleId }) => isFollowingMe && !consoleId)
      .map(toSocialPlayer)
    following.playerList = getFollowing()
    const { loaded, data } = profiles.loadedPlayerProfile
    // Looks the shown person up again, so that a block or a new friendship appears in an open
    // profile. If nobody is loaded or found, the entry stays as it is.
    const current = loaded && findProfile(data.zuid, data.uuid)
    if (current) profiles.loadedPlayerProfile = entryOf(current)
  })
  return { profiles, statistics, loadOwnProfile }
}
