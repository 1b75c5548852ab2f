// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { createScrollingManager, type ScrollingOptions } from './createScrollingManager'

/** What stands in a container moves when that scrolls. */
function createBox([left, top, width, height]: number[], container?: Element) {
  const element = document.createElement('div')
  // jsdom lays nothing out, so the rectangle is supplied here. It reads the container's scroll
  // position at each call: a box with top 500 reports 150 once its container has scrolled by 350.
  element.getBoundingClientRect = () =>
    new DOMRect(
      left - (container?.scrollLeft ?? 0),
      top - (container?.scrollTop ?? 0),
      width,
      height,
    )
  return element
}

beforeEach(() => {
  // The manager takes elapsed time from Date and its steps from frames, so both have to move on
  // the same fake clock.
  vi.useFakeTimers({ toFake: ['Date', 'requestAnimationFrame'] })
})
afterEach(() => {
  vi.useRealTimers()
})

describe('createScrollingManager', () => {
  // With the boxes below, centring goes 500 - 100 + (100 - 200) / 2 = 350. Revealing needs only
  // 600 - 300 + 10 = 310. Half time gives 301 because the last frame before 150 ms comes at 144:
  // ease(0.48) is about 0.859 of 350.
  it.each<[string, ScrollingOptions, time: number, left: number, top: number]>([
    ['centres', {}, 400, 0, 350],
    ['has gone most of the way at half time', {}, 150, 0, 301],
    ['goes twice as fast', { speedFactor: 2 }, 180, 0, 350],
    ['jumps', { disabledTransition: true }, 17, 0, 350],
    ['brings edge to edge', { align: 'start', scrollOffset: 10 }, 400, 0, 410],
    ['shows an element to its end', { align: 'reveal', scrollOffset: 10 }, 400, 0, 310],
    ['moves sideways', { axis: 'x' }, 400, 160, 0],
  ])('%s', (_name, options, time, left, top) => {
    const container = createBox([0, 100, 100, 200])
    createScrollingManager(options).scrollIntoView(
      container,
      createBox([200, 500, 20, 100], container),
    )
    vi.advanceTimersByTime(time)
    expect(container.scrollLeft).toBe(left)
    expect(container.scrollTop).toBe(top)
  })

  // A way of 4 ends at once and still calls onEnd, while scrollTo skips the minimum and so reaches
  // 3.
  it('leaves ways under 5 pixels alone, unless it is told the position', () => {
    const onEnd = vi.fn()
    const container = createBox([0, 0, 100, 100])
    const manager = createScrollingManager({ onEnd })
    manager.scrollIntoView(container, createBox([0, 4, 100, 100], container))
    vi.advanceTimersByTime(400)
    expect(container.scrollTop).toBe(0)
    expect(onEnd).toHaveBeenCalledTimes(1)
    manager.scrollTo(container, 3)
    vi.advanceTimersByTime(400)
    expect(container.scrollTop).toBe(3)
  })

  it.each([true, false])(
    'goes on when the rows that it comes to are higher than they were thought to be: jump %s',
    (disabledTransition) => {
      const container = createBox([0, 0, 100, 100])
      const row = document.createElement('div')
      // The first reading gives a way of 500. Arriving there moves the row to 700, so a further
      // jump of 200 has to follow.
      const truth = () => (container.scrollTop < 300 ? 500 : 700)
      row.getBoundingClientRect = () => new DOMRect(0, truth() - container.scrollTop, 100, 100)
      createScrollingManager({ disabledTransition }).scrollIntoView(container, row)
      vi.advanceTimersByTime(disabledTransition ? 100 : 400)
      expect(container.scrollTop).toBe(700)
    },
  )

  it('writes nothing after a stop', () => {
    const container = createBox([0, 0, 100, 100])
    const manager = createScrollingManager()
    manager.scrollTo(container, 300)
    vi.advanceTimersByTime(100)
    // Checked to be above 0 below, since a movement that never began would also stay where it was.
    const position = container.scrollTop
    manager.stopScrolling()
    vi.advanceTimersByTime(400)
    expect(position).toBeGreaterThan(0)
    expect(container.scrollTop).toBe(position)
  })
})
