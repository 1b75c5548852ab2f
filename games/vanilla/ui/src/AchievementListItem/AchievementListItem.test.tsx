// @vitest-environment jsdom
import { FeatureFlagsProvider } from '@pallix/feature-flag'
import { leave, point, show, spoken } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import { REWARD_FEATURE_FLAG, type Achievement } from '@vanilla/engine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { AchievementListItem, getAchievementProgress } from '.'

// The clock has to be faked before a row is shown, because the test moves time on by hand to get
// the narration.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * The base is locked, worth 10 points and has no progress or reward, so each case names only what
 * differs from it.
 */
const achievement = (details: Partial<Achievement>) =>
  ({ name: 'Night', description: 'Sleep', isLocked: true, plimbit: 10, ...details }) as Achievement

// Each row holds a title, the details to override, the active flags, the narration keys expected
// in the speech and the parts expected to be visible, both in a fixed order.
it.each([
  ['started', { progress: 0.5 }, [], 'percentageNarration', 'bar points'],
  ['done', { progress: 1, isLocked: false }, [], '', 'points'],
  ['worth nothing', { progress: 0, plimbit: 0 }, [], '', ''],
  ['with a reward that nobody shows', { hasReward: true }, [], '', 'points'],
  [
    'with a reward',
    { hasReward: true },
    [REWARD_FEATURE_FLAG],
    'rewardLockedNarration',
    'points reward',
  ],
])('an achievement that is %s', (_what, details, flags, said, shown) => {
  const page = show(
    <FeatureFlagsProvider value={flags}>
      <AchievementListItem
        item={createStaticFacet(achievement(details))}
        index={0}
        listLength={createStaticFacet(3)}
        onClick={() => {}}
      />
    </FeatureFlagsProvider>,
  )
  point(page.querySelector('[data-focusable-id]')!, 'mousemove')
  vi.advanceTimersByTime(500)
  // The match looks for key names in the last spoken text, so it counts on keys being spoken
  // untranslated. No match gives an empty string.
  expect(
    spoken
      .at(-1)!
      .match(/(percentage|reward)\w+/g)
      ?.join(' ') ?? '',
  ).toBe(said)

  // Hidden parts stay in the document, so being shown means having no ancestor with the hidden
  // class.
  const parts = { bar: '.track', points: '.plimbitIcon', reward: '.reward' }
  const isShown = (selector: string) => !page.querySelector(selector)!.closest('.hidden')
  const seen = Object.entries(parts).filter(([, selector]) => isShown(selector))
  expect(seen.map(([name]) => name).join(' ')).toBe(shown)
})

it('counts whole steps', () => {
  // The second case is a half: 0.5 of 3 steps is 1.5, which rounds up to 2.
  expect([getAchievementProgress(0.3, 10), getAchievementProgress(0.5, 3)]).toEqual([3, 2])
})
