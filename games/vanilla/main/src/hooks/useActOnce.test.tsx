// @vitest-environment jsdom
import { OverrideRouteIsActive } from '@pallix/router'
import { leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { useActOnce } from './useActOnce'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

it.each([
  { hasOutcome: false, afterMoment: true, afterOutcome: false },
  { hasOutcome: true, afterMoment: false, afterOutcome: true },
])('acts once until it may be tried again (outcome: $hasOutcome)', (expected) => {
  const outcome = createFacet<string | null>({ initialValue: null })
  const isActive = createFacet({ initialValue: true })
  let actOnce: ReturnType<typeof useActOnce> = () => {}
  const Screen = () => {
    actOnce = useActOnce(expected.hasOutcome ? outcome : undefined)
    return null
  }
  show(
    <OverrideRouteIsActive value={isActive}>
      <Screen />
    </OverrideRouteIsActive>,
  )
  settle()
  const acts = () => {
    const action = vi.fn()
    actOnce(action)
    return action.mock.calls.length > 0
  }
  expect([acts(), acts()]).toEqual([true, false])

  isActive.set(false)
  expect(acts()).toBe(false)
  isActive.set(true)
  expect([acts(), acts()]).toEqual([true, false])

  outcome.set('full disk')
  expect(acts()).toBe(expected.afterOutcome)
  vi.advanceTimersByTime(1000)
  expect(acts()).toBe(expected.afterMoment)
})
