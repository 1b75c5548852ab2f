/*
 * Turns a fixed table of deeds into the achievements facet. A deed passes through toAchievement,
 * which fills in what the table leaves out, and achievementsData then counts and sums the finished
 * list. The object returned at the end changes what is shown afterwards; its methods put whole new
 * data into the facet instead of editing single achievements, so the totals stay in step with the
 * list. Position in the table matters, because ids, dates and points are worked out from it.
 */
import {
  AchievementFacetStatus,
  ACHIEVEMENTS_FACET,
  type Achievement,
  type AchievementsFacet,
} from '@vanilla/engine'
import type { Game } from '../game'

/**
 * Eager and inline, so the pictures are at hand as strings without a request. The keys are the
 * paths as the pattern writes them, and a lookup has to build exactly the same text; a name
 * without a file gives undefined.
 */
const pictures = import.meta.glob<string>('./images/{achievements,rewards}/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})

/**
 * In seconds, the same unit as NEW_YEAR, since toAchievement subtracts one from the other.
 */
const DAY = 24 * 60 * 60
const NEW_YEAR = 1_767_225_600

interface Deed {
  name: string
  description: string
  /** What to reach, and what has been; an unlocked one has reached it. */
  steps?: [done: number, of: number]
  /**
   * Left out, it counts as locked.
   */
  unlocked?: boolean
  /**
   * The file name without its ending, in the folder for achievements. Without it the achievement
   * has no image.
   */
  picture?: string
  /**
   * Tied to the keys of the table below, so a reward that has no display name there does not
   * compile.
   */
  reward?: keyof typeof rewards
  /** The reward came with the same achievement on another platform. */
  isRewardOwned?: boolean
}

const rewards = {
  nightcap: 'Nightcap',
  cape: 'Sailor’s Cape',
  lantern: 'Miner’s Lantern',
  crown: 'Meadow Crown',
}

/**
 * The order counts: toAchievement derives id, suggested order, unlock date and points from the
 * index. A deed put in the middle shifts these for the ones after it, so new ones disturb least at
 * the end.
 */
const deeds: readonly Deed[] = [
  { name: 'First Night', description: 'See the sun again', unlocked: true, picture: 'campfire' },
  {
    name: 'A Roof of One’s Own',
    description: 'Sleep in a house that you have built',
    unlocked: true,
    picture: 'building',
    reward: 'nightcap',
  },
  { name: 'Down We Go', description: 'Dig as deep as the ground goes', unlocked: true },
  {
    name: 'Half a Shepherd',
    description: 'Gather ten sheep in one meadow',
    steps: [5, 10],
    picture: 'picnic',
  },
  {
    name: 'Far Shore',
    description: 'Cross an ocean in a boat',
    steps: [400, 2000],
    picture: 'sailing',
    reward: 'cape',
  },
  { name: 'Bookworm', description: 'Fill a whole wall with shelves' },
  { name: 'Good Neighbour', description: 'Finish a building together with a friend' },
  {
    name: 'Above the Clouds',
    description: 'Stand on the highest mountain',
    picture: 'summit',
    reward: 'crown',
    isRewardOwned: true,
  },
  { name: 'Breakfast', description: 'Bake a loaf of bread', unlocked: true },
  { name: 'Green Thumb', description: 'Harvest a field', unlocked: true },
  { name: 'Wet Feet', description: 'Build a bridge', unlocked: true },
  {
    name: 'Keep It Burning',
    description:
      'Tend a campfire for seven nights, through rain and wind, without letting it go out',
    steps: [6, 7],
    picture: 'campfire',
  },
  { name: 'Something Glitters', description: 'Find a crystal', unlocked: true },
  {
    name: 'Light in the Deep',
    description: 'Light a hundred lanterns underground',
    steps: [37, 100],
    picture: 'cave',
    reward: 'lantern',
  },
  { name: 'Snowed In', description: 'Stay in the mountains for a winter', picture: 'winter' },
  {
    name: 'Whistle While You Work',
    description: 'Ride a train that you have built',
    steps: [1, 3],
  },
  { name: 'New Face', description: 'Change how you look', unlocked: true },
  { name: 'Come On In', description: 'Let a friend into your world', unlocked: true },
  { name: 'Lost and Found', description: 'Get home without a map' },
  { name: 'Not a Scratch', description: 'Get through a night without a scratch' },
  { name: 'Beekeeper', description: 'Gather honey from five hives', steps: [2, 5] },
  { name: 'Old Friends', description: 'Play with the same friend for a year' },
  { name: 'The Long Way Round', description: 'Walk around a whole island', steps: [3, 4] },
  { name: 'Stargazer', description: 'Watch the stars from a roof', picture: 'stars' },
  { name: 'Otter Spotter', description: 'Be brought a fish' },
  { name: 'Up in the Air', description: 'Fly over a village' },
  { name: 'Clockwork', description: 'Build a door that opens by itself' },
  { name: 'Perfectly Round', description: 'Build something round out of blocks' },
  { name: 'Every Colour', description: 'Dye wool in all colours', steps: [15, 16] },
  { name: 'Tidy', description: 'Sort a hundred chests' },
]

/**
 * Progress is a fraction, not a count of steps: Far Shore with 400 of 2000 gives 0.2, while the
 * 2000 goes into progressTarget. Points follow from the index too: index 4 gives 10 + 5 * 4 = 30,
 * and index 9 gives 0.
 */
const toAchievement = (deed: Deed, index: number): Achievement => {
  // A deed without steps is taken as 0 of 1, which keeps the division defined and shows no
  // progress until it is unlocked.
  const { name, description, unlocked = false, steps: [done, of] = [0, 1] } = deed
  // The flag matters for locked deeds alone. An unlocked one owns its reward as soon as it has
  // one, whatever the flag says.
  const { picture, reward, isRewardOwned = false } = deed
  return {
    id: String(index + 1),
    name,
    description,
    image: picture && pictures[`./images/achievements/${picture}.png`],
    isLocked: !unlocked,
    progress: unlocked ? 1 : done / of,
    progressTarget: of,
    dateUnlocked: unlocked ? NEW_YEAR - index * 3 * DAY : 0,
    suggestedOrder: index,
    // Some are only for the fun of it.
    plimbit: index % 10 === 9 ? 0 : 10 + 5 * (index % 7),
    hasReward: reward !== undefined,
    rewardId: reward ?? '',
    rewardName: reward && rewards[reward],
    rewardImage: reward && pictures[`./images/rewards/${reward}.png`],
    isRewardOwned: unlocked ? reward !== undefined : isRewardOwned,
  }
}

/** As many as asked for; beyond the thirty of the game they repeat under numbers. */
const getAchievements = (count = deeds.length) =>
  Array.from({ length: count }, (_, index) => {
    // With thirty deeds, index 30 gives round 1 and the first deed again, named "First Night 2".
    // The id still comes from the running index, here 31, so repeated deeds do not share one.
    const round = Math.floor(index / deeds.length)
    const deed = deeds[index % deeds.length]
    // The renamed deed is a copy, because the table entry is used again in the next round.
    return toAchievement(round ? { ...deed, name: `${deed.name} ${round + 1}` } : deed, index)
  })

/**
 * An achievement without a value for plimbit adds 0, and an empty list sums to 0.
 */
const sumOf = (achievements: readonly Achievement[]) =>
  achievements.reduce((sum, { plimbit }) => sum + (plimbit ?? 0), 0)

/** What the game tells of anybody's achievements. */
export function achievementsData(achievements = getAchievements()): AchievementsFacet['data'] {
  // Filtered by isLocked and not by progress, so a deed that is nearly done adds to the maximum
  // but not to the current sum.
  const unlocked = achievements.filter(({ isLocked }) => !isLocked)
  return {
    achievements,
    achievementsUnlocked: unlocked.length,
    maxAchievements: achievements.length,
    currentPlimbit: sumOf(unlocked),
    maxPlimbit: sumOf(achievements),
    hoursPlayed: 37,
  }
}

/** The player's own, which the game loads by itself. */
export function achievements(game: Game) {
  const facet = game.facet<AchievementsFacet>(ACHIEVEMENTS_FACET, {
    status: AchievementFacetStatus.LOADED,
    data: achievementsData(),
  })
  return {
    // A count of 0 gives an empty list with sums of 0; one above the table's length brings the
    // numbered repeats.
    own(count: number) {
      facet.data = achievementsData(getAchievements(count))
    },
    // Starts from the plain table again, so a count set through own is gone afterwards. Partial
    // progress is overwritten with 1 or 0, and the totals are taken after the change.
    unlock(isUnlocked: boolean) {
      facet.data = achievementsData(
        getAchievements().map((achievement) => ({
          ...achievement,
          isLocked: !isUnlocked,
          progress: isUnlocked ? 1 : 0,
          dateUnlocked: isUnlocked ? NEW_YEAR : 0,
        })),
      )
    },
    /** They arrive after so many milliseconds. */
    loadFor(time: number) {
      // Kept before the facet is emptied, since this is what the timer puts back.
      const { data } = facet
      facet.data = null
      facet.status = AchievementFacetStatus.LOADING
      setTimeout(() => {
        facet.data = data
        facet.status = AchievementFacetStatus.LOADED
      }, time)
    },
  }
}
