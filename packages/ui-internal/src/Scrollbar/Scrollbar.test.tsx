// @vitest-environment jsdom
import { InputMethodsContext } from '@pallix/device-information'
import { createFacet, createStaticFacet, render, type Facet } from '@pallix/vessa'
import { useContext, useRef } from 'react'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { followScroll } from './followScroll'
import { Scrollbar } from './Scrollbar'
import { useHasScrollbar } from './useHasScrollbar'

/** An element with a layout, which jsdom does not work out. */
function createBox(box: [x: number, y: number, width: number, height: number], content = 0) {
  // The layout object is read at each call, so a test can change the box or the content later and
  // the next measurement sees it.
  const element = document.createElement('div')
  const layout = { box, content }
  element.getBoundingClientRect = () => new DOMRect(...layout.box)
  // Own getters shadow the ones jsdom inherits from Element. Both axes report the same content
  // length, so one number serves rows and columns.
  for (const size of ['scrollWidth', 'scrollHeight']) {
    Object.defineProperty(element, size, { get: () => layout.content })
  }
  return { element, layout }
}

/** React runs the effects that still wait before it renders anything else. */
const runEffects = () => render(null, document.createElement('div'))

/**
 * Does nothing at first, since the tests that call followScroll directly render nothing for
 * afterEach to undo.
 */
let unmount = () => {}
beforeEach(() => {
  // The code under test waits on frames, timeouts and an interval, and the tests step through them
  // synchronously.
  vi.useFakeTimers()
})
// Unmounting comes first, so that the effects cancel their timers on the same fake clock that
// issued them.
afterEach(() => {
  unmount()
  vi.useRealTimers()
})

describe('useHasScrollbar', () => {
  function follow(height: number, content: number, stopTracking = false) {
    const { element, layout } = createBox([0, 0, 100, height], content)
    let hasScrollbar!: Facet<boolean>
    function Probe() {
      // The reference object is new on each render and is a dependency of the hook's effect, so
      // another render would restart the polling and forget the remembered sizes.
      hasScrollbar = useHasScrollbar({ current: element }, false, stopTracking)
      return null
    }
    unmount = render(<Probe />, document.createElement('div'))
    return { layout, hasScrollbar }
  }

  // The view is rounded up before comparing: 99.5 becomes 100, which 100 does not exceed, while 99
  // stays below it. The result is read straight after rendering, so it comes from the first look.
  it.each([
    ['content as long as the view', 100, 100, false],
    ['content longer by a part of a pixel', 99.5, 100, false],
    ['longer content', 99, 100, true],
  ])('%s', (_, height, content, expected) => {
    expect(follow(height, content).hasScrollbar.get()).toBe(expected)
  })

  it.each([
    ['stays where it made the content fit, until a size changes', false, true],
    ['goes as soon as the content fits, when told so', true, false],
  ])('the bar %s', (_, stopTracking, staysAtFirst) => {
    const { layout, hasScrollbar } = follow(100, 110, stopTracking)
    // Set before any frame has run. The next look finds the bar present and remembers 100 as the
    // size that fits thanks to it; with stopTracking it only compares 100 with 100 and drops the
    // bar.
    layout.content = 100
    vi.advanceTimersByTime(3000)
    expect(hasScrollbar.get()).toBe(staysAtFirst)
    // No longer the remembered 100, so the next poll, at most 1000 ms away, lets the bar go.
    layout.content = 90
    vi.advanceTimersByTime(1000)
    expect(hasScrollbar.get()).toBe(false)
  })
})

// The handle's length is area² / content. Halfway: 400² / 800 = 200, moved by 0.5 × (400 − 200) =
// 100. With legends the area is 360, so the length is 162 and the end lies at 360 − 162 = 198. The
// short handles would be 4 and less than 1 pixel long; an area of 50 is not above 52, so its
// minimum is 16 instead of 40. The row's 320 is capped at 40% of 400.
it.each([
  // Size of the view, length of the content, scrolled by: where the handle is, and how long.
  ['halfway', false, 400, 800, 200, '100 of 200'],
  ['at the end, with room for the legends', false, 400, 800, 400, '198 of 162', 40],
  ['never too short to grab', false, 400, 40000, 0, '0 of 40'],
  ['nor in a low view', false, 50, 40000, 0, '0 of 16'],
  ['a row at its end', true, 400, 500, 100, '100% of 160'],
  ['content that fits', false, 400, 400, 0, '0 of 400'],
])('the handle: %s', (_, isHorizontal, size, content, offset, expected, legendOffset = 0) => {
  const { element } = createBox([0, 0, size, size], content)
  element[isHorizontal ? 'scrollLeft' : 'scrollTop'] = offset
  const handler = createBox([0, 0, 0, 0]).element
  // The first step runs inside this call and lays out at once, so no time has to pass before
  // stopping.
  const stop = followScroll({
    scrollingContainerRef: { current: element },
    handlerRef: { current: handler },
    railRef: { current: createBox([0, 0, 0, 0]).element },
    isHorizontal,
    getLegendOffset: () => legendOffset,
    onScroll: () => {},
  })
  stop()
  const { left, topPX, widthPX, heightPX } = handler.style as unknown as Record<string, unknown>
  expect(isHorizontal ? `${left} of ${widthPX}` : `${topPX} of ${heightPX}`).toBe(expected)
})

// By the same rule, 400² / 1600 = 100 and 600² / 800 = 450.
it.each<[string, (layout: { box: number[]; content: number }) => void, number]>([
  ['shorter while a list grows', (layout) => (layout.content = 1600), 100],
  ['longer with its view', (layout) => (layout.box[3] = 600), 450],
])('the handle gets %s', (_, change, length) => {
  const { element, layout } = createBox([0, 0, 400, 400], 800)
  const handler = createBox([0, 0, 0, 0]).element
  const stop = followScroll({
    scrollingContainerRef: { current: element },
    handlerRef: { current: handler },
    railRef: { current: createBox([0, 0, 0, 0]).element },
    isHorizontal: false,
    getLegendOffset: () => 0,
    onScroll: () => {},
  })
  change(layout)
  // A step that notices a change leaves the layout to the following frame, so the wait must span
  // more than one.
  vi.advanceTimersByTime(50)
  stop()
  expect(handler.style).toMatchObject({ heightPX: length })
})

describe('Scrollbar', () => {
  // Shared by the tests of this group, so a test that sets it has to set it back.
  const isStopped = createFacet({ initialValue: false })

  function show(isMouse: boolean) {
    // The range is 1100 − 100 = 1000, which makes scrollTop a thousand times the fraction
    // scrolled.
    const { element: scroller } = createBox([0, 0, 100, 100], 1100)
    const List = () => {
      const ref = useRef<Element>(scroller)
      // A copy, so that replacing the pointer input leaves the shared context value as it was.
      const inputs = { ...useContext(InputMethodsContext) }
      inputs.isPointerInputMouse = createStaticFacet(isMouse)
      return (
        <InputMethodsContext.Provider value={inputs}>
          <Scrollbar scrollingContainerRef={ref} stopCheckingForScroll={isStopped} />
        </InputMethodsContext.Provider>
      )
    }
    // Attached to the body because a drag listens on the document, which events only reach from
    // inside the page.
    const root = document.body.appendChild(document.createElement('div'))
    const end = render(<List />, root)
    unmount = () => {
      end()
      root.remove()
    }
    // The drag and touch listeners are added in effects, which must have run before events are
    // fired.
    runEffects()
    vi.advanceTimersByTime(50)
    const part = (name: string) => root.querySelector<HTMLElement>(`[class*="${name}"]`)!
    return { scroller, part }
  }

  it('scrolls to a click on the track, and follows a drag without the click that ends it', () => {
    const { scroller, part } = show(true)
    const rail = part('mouseScrollbarRail')
    const handler = part('mouseScrollbarHandler')
    rail.getBoundingClientRect = () => new DOMRect(0, 0, 10, 100)
    handler.getBoundingClientRect = () => new DOMRect(0, 0, 10, 20)
    const fire = (target: Element, type: string, clientY: number) =>
      target.dispatchEvent(new MouseEvent(type, { clientY, bubbles: true, cancelable: true }))

    // 50 of the rail's 100 pixels is a fraction of 0.5.
    fire(rail, 'click', 50)
    expect(scroller.scrollTop).toBe(500)

    // Grabbed 5 pixels below its top, the handle moves to 25 − 5 = 20 of the 80 pixels it can
    // travel, a fraction of 0.25.
    fire(handler, 'mousedown', 5)
    fire(document.body, 'mousemove', 25)
    expect(scroller.scrollTop).toBe(250)
    fire(rail, 'mouseup', 25)
    // Would scroll to 900 if it were not swallowed; the move after it would change the position
    // too if the drag were still on.
    fire(rail, 'click', 90)
    fire(document.body, 'mousemove', 60)
    expect(scroller.scrollTop).toBe(250)

    // The swallowing listener is removed by a timeout without delay, so the next click counts
    // again.
    vi.advanceTimersByTime(1)
    fire(rail, 'click', 90)
    expect(scroller.scrollTop).toBe(900)
  })

  it('without a mouse, shows while the content moves or is touched', () => {
    const { scroller, part } = show(false)
    const isShown = () => part('Handler').className.includes('Active')
    expect(isShown()).toBe(false)
    scroller.scrollTop = 100
    vi.advanceTimersByTime(50)
    expect(isShown()).toBe(true)
    // Past the 500 ms without movement after which useUpdateScrollbar reports the end of
    // scrolling.
    vi.advanceTimersByTime(600)
    expect(isShown()).toBe(false)
    scroller.dispatchEvent(new Event('touchstart'))
    vi.advanceTimersByTime(600)
    expect(isShown()).toBe(true)
    scroller.dispatchEvent(new Event('touchcancel'))
    expect(isShown()).toBe(false)

    scroller.scrollTop = 200
    vi.advanceTimersByTime(50)
    // Stopping also clears the timer that would have ended the scrolling state, so the bar stays
    // shown; starting again resets that state at once.
    isStopped.set(true)
    vi.advanceTimersByTime(600)
    expect(isShown()).toBe(true)
    isStopped.set(false)
    expect(isShown()).toBe(false)
  })
})
