// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { leave, press, settle, show as showOnStage } from '@pallix/testing'
import { focusClass, InteractivePrimitive } from '@pallix/ui-primitive'
import { createFacet, Mount, NO_VALUE, render } from '@pallix/vessa'
import type { ReactNode } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ScrollView } from '.'

/** React runs the effects that still wait before it renders anything else. */
const runEffects = () => render(null, document.createElement('div'))

/**
 * Replaced by whatever the current test renders. It starts as a function that does nothing, so the
 * cleanup can call it even if a test fails before it renders.
 */
let unmount = () => {}
beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  // Comes before the real timers return, so that effects clear their intervals and frames on the
  // same fake clock that they were set on.
  unmount()
  vi.useRealTimers()
})

/**
 * Renders into an element outside the document and returns a counter for selectors. The effects
 * are flushed at once, because items report themselves and facets are watched from there.
 */
function show(node: ReactNode) {
  const root = document.createElement('div')
  unmount = render(node, root)
  runEffects()
  return (selector: string) => root.querySelectorAll(selector).length
}

const EMPTY_FOCUSABLE = '[data-testid="empty-focusable"]'
const SPINNER = '[class*="spinnerPlaceholder"]'

it('takes the focus itself only while no item inside it can, also none of an inner view', () => {
  const hasItem = createFacet({ initialValue: false })
  const siblings: boolean[] = []
  const count = show(
    <ScrollView>
      <ScrollView.SiblingState callback={(hasSiblings) => siblings.push(hasSiblings)} />
      <ScrollView>
        <Mount when={hasItem}>
          <InteractivePrimitive />
        </Mount>
      </ScrollView>
    </ScrollView>,
  )
  // One for the outer view and one for the inner. Neither counts as an item, or it would unmount
  // itself and the number would flip.
  expect(count(EMPTY_FOCUSABLE)).toBe(2)
  // The item mounts in the inner view, whose callback also notifies the outer one, so both counts
  // go from 0 to 1.
  hasItem.set(true)
  runEffects()
  expect(count(EMPTY_FOCUSABLE)).toBe(0)
  hasItem.set(false)
  runEffects()
  expect(count(EMPTY_FOCUSABLE)).toBe(2)
  expect(siblings).toEqual([false, true, false])
})

it('covers its content while it loads, and tells when the content is shown', () => {
  // A facet with no value yet stands for a loading state that isn't known. The spinner treats all
  // but a definite "hidden" as visible, so it shows, while the content gets no hiding class yet.
  const loading = createFacet<boolean>({ initialValue: NO_VALUE })
  const count = show(
    <ScrollView
      loading={loading}
      renderTracker={(isShown) => <i data-testid={isShown ? 'shown' : 'waiting'} />}
    />,
  )
  const state = () => ({
    spinner: count(SPINNER),
    hidden: count('[class*="hiddenContent"]'),
    // The spinner is an item like any other.
    empty: count(EMPTY_FOCUSABLE),
    tracked: count('[data-testid="shown"]') ? 'shown' : 'waiting',
  })
  expect(state()).toEqual({ spinner: 1, hidden: 0, empty: 0, tracked: 'waiting' })
  loading.set(true)
  expect(state()).toEqual({ spinner: 1, hidden: 1, empty: 0, tracked: 'waiting' })
  loading.set(false)
  // The spinner has to outlast these 700 ms and be gone 100 ms later. Until then the tracker keeps
  // saying "waiting", although loading has ended.
  vi.advanceTimersByTime(700)
  runEffects()
  expect(state()).toEqual({ spinner: 1, hidden: 0, empty: 0, tracked: 'waiting' })
  vi.advanceTimersByTime(100)
  runEffects()
  expect(state()).toEqual({ spinner: 0, hidden: 0, empty: 1, tracked: 'shown' })
})

it('hands the focus on as soon as its content can be used, while the spinner still fades', () => {
  const loading = createFacet({ initialValue: true })
  const stage = showOnStage(
    <ScrollView loading={loading}>
      <InteractivePrimitive className="item" classNameFocused={focusClass} />
    </ScrollView>,
  )
  unmount = leave
  press(ButtonType.DOWN)
  const focused = () => stage.querySelector(`.${focusClass}`)?.className
  expect(focused()).toContain('spinnerPlaceholder')
  // Loading's end disables the spinner's focus group and enables the content's landmark in one go,
  // so the focus moves while both are still in the document.
  loading.set(false)
  settle()
  expect(focused()).toContain('item')
  expect(stage.querySelectorAll(SPINNER)).toHaveLength(1)
})

it('can take the focus from the moment it loads, before its spinner is seen', () => {
  const loading = createFacet({ initialValue: false })
  const stage = showOnStage(<ScrollView loading={loading} />)
  unmount = leave
  loading.set(true)
  settle()
  press(ButtonType.DOWN)
  // The class "hidden" shows that the fade has not begun: the spinner is already mounted and
  // focusable in that state.
  expect(stage.querySelector(`.${focusClass}`)?.className).toContain('spinnerPlaceholder hidden')
})
