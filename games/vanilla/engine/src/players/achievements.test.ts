/*
 * Checks the grouping, ordering and counting of achievements on one frozen list, first by a direct
 * call and then through the selectors. `readShared` hands a selector a facet value and gives back
 * its result, so no game is needed. The message selectors join in for the loading state, since
 * they must cope with absent data in the same way.
 */
import type { SharedFacet, SharedFacetDriver } from '@pallix/vessa'
import { describe, expect, it } from 'vitest'
import { readShared } from '@pallix/testing'
import {
  AchievementFacetStatus,
  achievementDetailSelector,
  achievementsSummarySelector,
  groupAchievements,
  groupedAchievementsSelector,
  lockedOrInProgressAchievementsSelector,
  type Achievement,
  type AchievementsFacet,
} from './achievements'
import { messageDetailSelector, messagesBySurfaceSelector } from './announcements'

/**
 * Locked, not started and without a reward unless `differences` says otherwise, so each entry
 * below names just what matters to its case.
 */
const achievement = (id: string, differences: Partial<Achievement>): Achievement => ({
  id,
  name: id,
  description: '',
  isLocked: true,
  progressTarget: 10,
  dateUnlocked: 0,
  suggestedOrder: 0,
  rewardId: '',
  isRewardOwned: false,
  ...differences,
})

/**
 * Frozen, so that a sort in place on this list would throw instead of quietly changing the order
 * for later tests.
 */
const achievements = Object.freeze([
  achievement('untouched', { suggestedOrder: 3 }),
  achievement('at zero', { progress: 0, suggestedOrder: 1, hasReward: true, isRewardOwned: true }),
  achievement('half', { progress: 0.5, suggestedOrder: 2 }),
  achievement('rewarded', { progress: 0.1, suggestedOrder: 4, hasReward: true }),
  achievement('older', { isLocked: false, progress: 1, dateUnlocked: 100, hasReward: true }),
  achievement('newest', { isLocked: false, dateUnlocked: 200 }),
  achievement('as old', { isLocked: false, dateUnlocked: 100 }),
])

/**
 * Each call builds a new object. The totals of 30 and 120 can't come from a list of seven, which
 * shows where the summary takes them from.
 */
const facet = (status = AchievementFacetStatus.LOADED): AchievementsFacet => ({
  status,
  data: {
    achievements,
    achievementsUnlocked: 30,
    maxAchievements: 120,
    currentPlimbit: 5,
    maxPlimbit: 50,
    hoursPlayed: 7,
  },
})

const ids = (list: Achievement[] | undefined) => list?.map(({ id }) => id)

describe('achievements', () => {
  it('are grouped, each group in its own order', () => {
    const groups = groupAchievements(achievements)
    expect(ids(groups.inProgress)).toEqual(['rewarded', 'half'])
    expect(ids(groups.locked)).toEqual(['untouched', 'at zero'])
    // The two dated 100 tie and must keep their order in the list.
    expect(ids(groups.completed)).toEqual(['newest', 'older', 'as old'])
    expect(ids(groups.suggested)).toEqual(['at zero', 'half', 'untouched', 'rewarded'])
  })

  it('stand together on the locked tab, those with a reward first', () => {
    expect(ids(readShared(lockedOrInProgressAchievementsSelector, facet()))).toEqual([
      'rewarded',
      'at zero',
      'half',
      'untouched',
    ])
  })

  it('are found by id, whether loaded or not', () => {
    expect(readShared(achievementDetailSelector('half'), facet())).toEqual({
      isLoaded: true,
      achievement: achievements[2],
    })
    // The data is there although the status says `LOADING`: the flag follows the status, not the
    // data.
    expect(
      readShared(achievementDetailSelector('none'), facet(AchievementFacetStatus.LOADING)),
    ).toEqual({ isLoaded: false, achievement: undefined })
  })

  it.each([
    [groupedAchievementsSelector, { inProgress: [], locked: [], completed: [], suggested: [] }],
    [achievementsSummarySelector, { loaded: false, total: 0, rewardsTotal: 0 }],
    [achievementDetailSelector('half'), { isLoaded: false, achievement: undefined }],
    [messageDetailSelector('news'), { isLoaded: false, message: undefined }],
    [messagesBySurfaceSelector('start'), { isLoaded: false, messages: [] }],
  ] as [SharedFacet<unknown>, object][])('are none while they load', (selector, empty) => {
    // The value has no `data` at all. The message facet's own `LOADING` is 0 too, so one value
    // serves both kinds of selector.
    expect(readShared(selector, { status: AchievementFacetStatus.LOADING })).toMatchObject(empty)
  })

  it('are summed up, and an unchanged sum is not told again', () => {
    let answer = (_value: unknown) => {}
    const driver: SharedFacetDriver = (_name, update) => {
      answer = update
      return () => {}
    }
    const heard: unknown[] = []
    achievementsSummarySelector(driver).observe((summary) => heard.push(summary))
    // Two equal but separate objects are sent, yet `heard` must hold one summary. Its three
    // rewards are "at zero", "rewarded" and "older"; the first is owned while locked and the last
    // is unlocked, hence two.
    answer(facet())
    answer(facet())
    expect(heard).toEqual([
      {
        loaded: true,
        unlocked: 30,
        total: 120,
        inProgressCount: 2,
        rewardsTotal: 3,
        rewardsUnlocked: 2,
        plimbit: 5,
        maxPlimbit: 50,
        hoursPlayed: 7,
      },
    ])
  })
})
