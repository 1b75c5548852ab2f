// @vitest-environment jsdom
import { PATIENCE } from '@pallix/engine'
import { OverrideRouteIsActive } from '@pallix/router'
import { leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { CREATION_TIME, useActOnce } from './useActOnce'

// `useActOnce` compares clock readings and sets no timer, so the tests let time pass by moving the
// fake clock.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/** The hook on a screen; `acts` presses, and says whether anything came of it. */
function onScreen(...parameters: Parameters<typeof useActOnce>) {
  const isActive = createFacet({ initialValue: true })
  // Filled when `Screen` renders; `acts` reads it at each press and so uses the function of the
  // latest render.
  let actOnce: ReturnType<typeof useActOnce> = () => {}
  const Screen = () => {
    actOnce = useActOnce(...parameters)
    return null
  }
  show(
    <OverrideRouteIsActive value={isActive}>
      <Screen />
    </OverrideRouteIsActive>,
  )
  settle()
  // Arguments left out arrive as undefined, which makes the hook fall back to its own defaults.
  const acts = (hasOutcome?: boolean, ownRepeatsAfter?: number) => {
    const action = vi.fn()
    actOnce(action, hasOutcome, ownRepeatsAfter)
    return action.mock.calls.length > 0
  }
  return { isActive, acts }
}

// Without an outcome only the moment of 1000 ms counts, so the change at "full disk" frees
// nothing. With one, that change frees the button at once, but the press that follows starts a new
// wait longer than 1000 ms.
it.each([
  { hasOutcome: false, afterMoment: true, afterOutcome: false },
  { hasOutcome: true, afterMoment: false, afterOutcome: true },
])('acts once until it may be tried again (outcome: $hasOutcome)', (expected) => {
  const outcome = createFacet<string | null>({ initialValue: null })
  const { isActive, acts } = onScreen(expected.hasOutcome ? outcome : undefined)
  expect([acts(), acts()]).toEqual([true, false])

  // Leaving the screen frees nothing; becoming active again does.
  isActive.set(false)
  expect(acts()).toBe(false)
  isActive.set(true)
  expect([acts(), acts()]).toEqual([true, false])

  outcome.set('full disk')
  expect(acts()).toBe(expected.afterOutcome)
  vi.advanceTimersByTime(1000)
  expect(acts()).toBe(expected.afterMoment)
})

// `goBack` at 0 blocks the rest until 5000. `create` then acts, blocks everything until 10,000 and
// tasks with an outcome until 35,000. So at 10,000 only `leave` acts, and `create` follows at
// 35,000.
it('waits a few seconds for an outcome that never comes, and longer with what must not happen twice', () => {
  const { acts } = onScreen(createFacet({ initialValue: null }), CREATION_TIME)
  const create = () => acts()
  const goBack = () => acts(true, PATIENCE)
  const leave = () => acts(false)
  expect(goBack()).toBe(true)
  vi.advanceTimersByTime(4900)
  expect(create()).toBe(false)
  vi.advanceTimersByTime(100)
  expect(create()).toBe(true)
  vi.advanceTimersByTime(4900)
  expect([create(), goBack(), leave()]).toEqual([false, false, false])
  vi.advanceTimersByTime(100)
  expect([create(), goBack(), leave()]).toEqual([false, false, true])
  vi.advanceTimersByTime(25_000)
  expect(create()).toBe(true)
})
