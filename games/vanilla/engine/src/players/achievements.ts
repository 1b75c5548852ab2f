/*
 * Describes the achievement data that the game supplies and turns it into the lists, totals and
 * single entries that screens show. Small predicates and comparators feed the filter and sort
 * functions, which the selectors apply to the facet's value. The main selectors are built twice by
 * one function, for the signed-in player and for any one player, so both follow the same rules.
 * Absent data gives empty lists and zeros, while the loaded flag depends on the status alone.
 */
import { slice } from '@pallix/gameface-hacks'
import {
  shallowObjectEqualityCheck,
  sharedDynamicSelector,
  sharedFacet,
  sharedSelector,
  type SharedFacet,
} from '@pallix/vessa'

/** While it is off, no screen shows rewards. */
export const REWARD_FEATURE_FLAG = 'vanilla.achievementsReward'

export interface AchievementsFacet {
  status: AchievementFacetStatus
  /** May be absent while the status is `LOADING`. */
  data?: {
    achievements: ArrayLike<Achievement>
    achievementsUnlocked: number
    maxAchievements: number
    /** Points earned, and how many there are to earn. */
    currentPlimbit: number
    maxPlimbit: number
    hoursPlayed: number
  } | null
}

export enum AchievementFacetStatus {
  LOADING = 0,
  LOADED = 1,
}

export interface Achievement {
  id: string
  name: string
  description: string
  image?: string | null
  isLocked: boolean
  /** From 0 to 1; 0 or absent means not started. */
  progress?: number | null
  /** The count to reach. */
  progressTarget: number
  /** In seconds since the epoch; 0 or less while locked. */
  dateUnlocked: number
  /** The smallest is suggested first. */
  suggestedOrder: number
  /** Points. */
  plimbit?: number | null
  /**
   * Null and absent count as no reward, both in the sort order and in the counts.
   */
  hasReward?: boolean | null
  rewardId: string
  rewardName?: string | null
  rewardImage?: string | null
  /** Also true when the player unlocked it on another platform. */
  isRewardOwned: boolean
}

/** The signed-in player's achievements. */
export const ACHIEVEMENTS_FACET = 'vanilla.achievements'
export const achievementsFacet = sharedFacet<AchievementsFacet>(ACHIEVEMENTS_FACET)

/** The achievements of any one player. */
export interface PlayerAchievementsFacet extends AchievementsFacet {
  load(zuid: string): void
}

export const PLAYER_ACHIEVEMENTS_FACET = 'vanilla.playerAchievements'
export const playerAchievementsFacet =
  sharedFacet<PlayerAchievementsFacet>(PLAYER_ACHIEVEMENTS_FACET)

/**
 * Gives an empty array when `data` is null or absent, so the selectors need no check of their own
 * while the facet loads.
 */
const achievementsOf = ({ data }: AchievementsFacet) => slice(data?.achievements)

/**
 * An achievement without progress is treated like one at 0, in the predicates and in the
 * comparator alike.
 */
const progressOf = ({ progress }: Achievement) => progress ?? 0

export const isAchievementCompleted = ({ isLocked }: Achievement) => !isLocked
export const isAchievementLockedOrInProgress = ({ isLocked }: Achievement) => isLocked
/**
 * Splits the locked ones together with `isAchievementInProgress`: progress 0 or absent belongs
 * here, 0.1 belongs there. An unlocked achievement fits neither, whatever its progress.
 */
export const isAchievementLocked = (achievement: Achievement) =>
  achievement.isLocked && progressOf(achievement) === 0
export const isAchievementInProgress = (achievement: Achievement) =>
  achievement.isLocked && progressOf(achievement) > 0
/**
 * Doesn't look at whether there is a reward at all, so `countUnlockedRewards` has to ask for
 * `hasReward` first.
 */
export const isAchievementRewardOwned = ({ isLocked, isRewardOwned }: Achievement) =>
  !isLocked || isRewardOwned

/** Those with a reward first, then those nearest to their end. */
export const compareProgressDescending = (a: Achievement, b: Achievement): number =>
  Number(b.hasReward === true) - Number(a.hasReward === true) ||
  Math.sign(progressOf(b) - progressOf(a))

/** The newest first. */
export const compareByDateUnlockedDescending = (a: Achievement, b: Achievement): number =>
  b.dateUnlocked - a.dateUnlocked

/** The most fitting suggestion first, which has the smallest number. */
export const compareBySuggestedOrderDescending = (a: Achievement, b: Achievement): number =>
  a.suggestedOrder - b.suggestedOrder

type Achievements = ArrayLike<Achievement>

/**
 * Keeps the game's order, unlike the two sorted lists below.
 */
export const filterLocked = (achievements: Achievements) =>
  slice(achievements).filter(isAchievementLocked)
/**
 * The sort works in place, but on the new array from `filter`, so the game's list stays untouched.
 * A reward outranks progress: 0.1 with a reward comes before 0.5 without.
 */
export const filterLockedOrInProgress = (achievements: Achievements) =>
  slice(achievements).filter(isAchievementLockedOrInProgress).sort(compareProgressDescending)
/**
 * Equal dates keep the game's order because the sort is stable: 100, 200, 100 becomes 200 and then
 * the two 100s as they came.
 */
export const sortCompleted = (achievements: Achievements) =>
  slice(achievements).filter(isAchievementCompleted).sort(compareByDateUnlockedDescending)

export const countRewards = (achievements: Achievements) =>
  slice(achievements).filter(({ hasReward }) => hasReward).length
/**
 * Includes rewards owned while the achievement is still locked, so this can be more than the
 * completed achievements that have a reward.
 */
export const countUnlockedRewards = (achievements: Achievements) =>
  slice(achievements).filter((one) => one.hasReward && isAchievementRewardOwned(one)).length

export interface GroupedAchievements {
  inProgress: Achievement[]
  locked: Achievement[]
  completed: Achievement[]
  /** All that are still locked, the most fitting first. */
  suggested: Achievement[]
}

/**
 * The groups overlap: a locked achievement stands in `suggested` and also in `inProgress` or
 * `locked`, so their lengths must not be added up.
 */
export const groupAchievements = (achievements: Achievements): GroupedAchievements => ({
  inProgress: slice(achievements).filter(isAchievementInProgress).sort(compareProgressDescending),
  locked: filterLocked(achievements),
  completed: sortCompleted(achievements),
  suggested: slice(achievements)
    .filter(isAchievementLockedOrInProgress)
    .sort(compareBySuggestedOrderDescending),
})

export interface AchievementsSummaryData {
  loaded: boolean
  /** The game's own totals, not counts of the list. */
  unlocked: number
  total: number
  inProgressCount: number
  rewardsTotal: number
  rewardsUnlocked: number
  plimbit: number
  maxPlimbit: number
  hoursPlayed: number
}

/**
 * Any status other than `LOADED` counts as not loaded.
 */
const isLoaded = ({ status }: AchievementsFacet) => status === AchievementFacetStatus.LOADED

/**
 * Draws on two sources: the progress and reward figures are counted from the list, the others are
 * copied from the game's data. A list of seven can therefore stand beside a total of 120.
 */
const summarize = (facet: AchievementsFacet): AchievementsSummaryData => {
  const { data } = facet
  const achievements = achievementsOf(facet)
  return {
    loaded: isLoaded(facet),
    unlocked: data?.achievementsUnlocked ?? 0,
    total: data?.maxAchievements ?? 0,
    inProgressCount: achievements.filter(isAchievementInProgress).length,
    rewardsTotal: countRewards(achievements),
    rewardsUnlocked: countUnlockedRewards(achievements),
    plimbit: data?.currentPlimbit ?? 0,
    maxPlimbit: data?.maxPlimbit ?? 0,
    hoursPlayed: data?.hoursPlayed ?? 0,
  }
}

export interface AchievementDetail {
  isLoaded: boolean
  /**
   * Undefined while `isLoaded` is true means that the list has no such id; while it is false, the
   * entry may still come.
   */
  achievement: Achievement | undefined
}

/** The views that both facets offer. */
function selectorsOver(facet: SharedFacet<AchievementsFacet>) {
  const loaded = sharedSelector(isLoaded, [facet])
  return {
    loaded,
    grouped: sharedSelector((value) => groupAchievements(achievementsOf(value)), [facet]),
    // Most updates leave every figure as it was.
    summary: sharedSelector(summarize, [facet], shallowObjectEqualityCheck),
    detail: sharedDynamicSelector((id: string) => [
      (isLoaded, value): AchievementDetail => ({
        isLoaded,
        achievement: achievementsOf(value).find((achievement) => achievement.id === id),
      }),
      [loaded, facet],
    ]),
  }
}

/**
 * The selectors are built once here and exported under their own names, so all importers share the
 * same ones.
 */
const own = selectorsOver(achievementsFacet)
export const isAchievementsLoadedSelector = own.loaded
export const groupedAchievementsSelector = own.grouped
export const achievementsSummarySelector = own.summary
export const achievementDetailSelector = own.detail

const viewed = selectorsOver(playerAchievementsFacet)
export const isPlayerAchievementsLoadedSelector = viewed.loaded
export const playerGroupedAchievementsSelector = viewed.grouped
export const playerAchievementsSummarySelector = viewed.summary
export const playerAchievementDetailSelector = viewed.detail

/**
 * This and the two selectors below exist for the signed-in player only; for another player,
 * `playerGroupedAchievementsSelector` holds the locked and completed lists.
 */
export const lockedAchievementsSelector = sharedSelector(
  (value) => filterLocked(achievementsOf(value)),
  [achievementsFacet],
)
export const lockedOrInProgressAchievementsSelector = sharedSelector(
  (value) => filterLockedOrInProgress(achievementsOf(value)),
  [achievementsFacet],
)
export const completedAchievementsSelector = sharedSelector(
  (value) => sortCompleted(achievementsOf(value)),
  [achievementsFacet],
)
