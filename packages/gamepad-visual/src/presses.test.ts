/*
 * Checks that a click beside a dialog that has just opened closes it from 400 ms on, or at once
 * where the pointer has moved more than ten pixels; a mocked clock gives the exact age.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { actOnPress, beginPress, noteChange, pressBeside } from './presses'

afterEach(() => void vi.restoreAllMocks())

it.each([
  { click: 'the second of a double click', after: 390, x: 5, closes: false },
  { click: 'a later one', after: 400, x: 5, closes: true },
  { click: 'one where the player has moved', after: 50, x: 50, closes: true },
])('a click beside a dialog that has just opened: $click', ({ after, x, closes }) => {
  const clock = vi.spyOn(performance, 'now').mockReturnValue(10_000)
  beginPress({ clientX: 0, clientY: 0 })
  actOnPress(noteChange)
  clock.mockReturnValue(10_000 + after)
  const close = vi.fn()
  pressBeside({ clientX: x, clientY: 0 }, close)
  expect(close).toHaveBeenCalledTimes(closes ? 1 : 0)
})
