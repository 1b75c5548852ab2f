// @vitest-environment jsdom
import { leave, point, show, spoken } from '@pallix/testing'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { AchievementsSummary } from '.'

// Narration is reached by moving the clock on by hand, so fake timers must be on before anything
// is shown.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * Leaves out the achievement and reward counts, which each test adds for itself.
 */
const summary = {
  inProgress: 1,
  plimbit: 5,
  plimbitTotal: 9,
  hoursPlayed: 3,
  gamepadIndex: 0,
}

// 1 of 3 is 33.3, rounded up to 34, while 199 of 200 is 99.5, rounded down to 99. An empty list
// counts as 0.
it.each([
  [0, 0, '0', 'bottle0'],
  [1, 3, '34', 'bottle3'],
  [1, 100, '1', 'bottle1'],
  [3, 20, '15', 'bottle2'],
  [17, 20, '85', 'bottle9'],
  [199, 200, '99', 'bottle9'],
  [4, 4, '100', 'bottle9'],
])('%i of %i are %s %% and %s', (achievementsUnlocked, achievementsTotal, percentage, bottle) => {
  const page = show(
    <AchievementsSummary {...summary} {...{ achievementsUnlocked, achievementsTotal }} />,
  )
  expect(page.querySelector('.completion')!.textContent).toBe(`${percentage}%`)
  expect(page.querySelector('.bottle')!.getAttribute('src')).toContain(`${bottle}.png`)
})

// With 0 of 5 the rewards are drawn but not spoken; without totals they are neither.
it.each([
  [undefined, undefined, false, false],
  [0, 5, true, false],
  [2, 5, true, true],
])('shows %s of %s rewards', (rewardsUnlocked, rewardsTotal, isShown, isSpoken) => {
  const page = show(
    <AchievementsSummary
      {...summary}
      {...{ achievementsUnlocked: 1, achievementsTotal: 2, rewardsUnlocked, rewardsTotal }}
    />,
  )
  point(page.querySelector('[data-focusable-id]')!, 'mousemove')
  vi.advanceTimersByTime(500)
  expect(page.textContent!.includes(`${rewardsUnlocked}/${rewardsTotal}`)).toBe(isShown)
  expect(spoken.at(-1)!.includes('narratorCompletedRewards')).toBe(isSpoken)
})
