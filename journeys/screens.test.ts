/*
 * Goes from a row of a long list into its screen and back, and checks that the focus, the scroll
 * position and the direction of the slides are right, both with moving and with still screens. The
 * names of started animations gather in `window.slides`, and `slides` empties that list as it
 * reads, so a reading covers what happened since the one before.
 */
import { expect, test, type Player } from './player'

const focused = (player: Player) => player.page.locator('[data-focusable-id].focused:visible')
const scrollTop = (player: Player) =>
  player.page
    .getByTestId('scroll-view')
    .first()
    .evaluate((list) => list.scrollTop)

/** The ways in which screens have come and gone since the last call. */
const slides = (player: Player) =>
  player.page.evaluate(() =>
    (window.slides ?? [])
      .splice(0)
      .map((name) => /(enterFrom|exitTo)(Left|Right)/.exec(name)?.[0])
      .sort(),
  )

declare global {
  interface Window {
    slides?: string[]
  }
}

test.describe('into a row of a list and back by gamepad', () => {
  // The names stand in alphabetical order because `slides` sorts them: which of the two screens
  // starts first does not matter.
  for (const [situation, forwards, backwards] of [
    ['moving', ['enterFromRight', 'exitToLeft'], ['enterFromLeft', 'exitToRight']],
    ['still', [], []],
  ] as const) {
    test(`with screens ${situation}`, async ({ player }) => {
      await player.open('RouteTransition', { situation })
      await expect(player.page.getByText('Row 1', { exact: true })).toBeInViewport()
      await player.page.evaluate(() => {
        window.slides = []
        window.addEventListener('animationstart', (event) =>
          window.slides?.push(event.animationName),
        )
      })
      for (let row = 0; row < 14; row++) await player.pad('DOWN')
      await expect(focused(player)).toHaveText('Row 15')
      // Lets the scrolling come to rest, as `before` is compared to the exact value after the way
      // back.
      await player.page.waitForTimeout(500)
      const before = await scrollTop(player)
      // In a list that had not moved, a kept position would prove nothing.
      expect(before).toBeGreaterThan(100)
      // Throws away whatever was animated on the way down.
      await slides(player)

      await player.pad('A')
      await expect(focused(player)).toHaveText('Screen of row 15')
      await expect(focused(player)).toBeInViewport({ ratio: 1 })
      // `exact` is needed: a loose search ignores case and would also find `Screen of row 15`.
      await expect(player.page.getByText('Row 15', { exact: true })).toBeHidden()
      expect(await slides(player)).toEqual(forwards)

      await player.pad('B')
      await expect(focused(player)).toHaveText('Row 15')
      await expect(player.page.getByText('Screen of row 15')).toHaveCount(0)
      await expect(focused(player)).toBeInViewport({ ratio: 1 })
      expect(await slides(player)).toEqual(backwards)
      expect(await scrollTop(player)).toBe(before)

      // Also when they had scrolled away from it.
      await player.sticks([0, 0, 0, -1], 40)
      // The focus stays on row 15 though it is out of view, so A still opens that row, and coming
      // back has to bring it into view again.
      await expect(focused(player)).not.toBeInViewport()
      await player.pad('A')
      await expect(focused(player)).toHaveText('Screen of row 15')
      await player.pad('B')
      await expect(focused(player)).toHaveText('Row 15')
      await expect(focused(player)).toBeInViewport({ ratio: 1 })
    })
  }
})
