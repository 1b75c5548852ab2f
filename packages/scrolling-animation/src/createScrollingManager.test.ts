// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { createScrollingManager, type ScrollingOptions } from '.'

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date', 'requestAnimationFrame', 'cancelAnimationFrame'] })
})
afterEach(() => vi.useRealTimers())

/** An element at the same place on both axes. */
function element(start: number, size: number): Element {
  const element = document.createElement('div')
  element.getBoundingClientRect = () => new DOMRect(start, start, size, size)
  return element
}

const FRAME = 16

describe('createScrollingManager', () => {
  // Centred, an element of 20 px sits at 40 px in a container of 100 px.
  it.each<[string, number, ScrollingOptions, number]>([
    ['centres', 440, {}, 900],
    ['scrolls back', 0, {}, 460],
    ['leaves a move under 5 px', 44, {}, 500],
    ['moves 5 px', 45, {}, 505],
    ['brings edge to edge', 100, { align: 'start' }, 600],
    ['goes further by the offset', 100, { align: 'start', scrollOffset: 30 }, 630],
  ])('%s', (_, start, options, expected) => {
    const container = element(0, 100)
    container.scrollTop = 500
    createScrollingManager(options).scrollIntoView(container, element(start, 20))
    vi.advanceTimersByTime(300 + 2 * FRAME)
    expect(container.scrollTop).toBe(expected)
  })

  it.each<[number, ScrollingOptions, number]>([
    [150, {}, 875],
    [150 + FRAME, { speedFactor: 2 }, 1000],
    [300, { speedFactor: 0.5 }, 875],
    [FRAME, { disabledTransition: true }, 1000],
  ])('after %i ms with %j is at %i', (time, options, expected) => {
    const container = element(0, 100)
    createScrollingManager(options).scrollTo(container, 1000)
    vi.advanceTimersByTime(time)
    expect(Math.abs(container.scrollTop - expected)).toBeLessThan(20)
  })

  it('moves sideways alone with the axis "x"', () => {
    const container = element(0, 100)
    createScrollingManager({ axis: 'x' }).scrollIntoView(container, element(440, 20))
    vi.advanceTimersByTime(400)
    expect([container.scrollLeft, container.scrollTop]).toEqual([400, 0])
  })

  it('writes nothing more once stopped, and starts anew from where it stands', () => {
    const container = element(0, 100)
    const manager = createScrollingManager()
    manager.scrollTo(container, 1000)
    vi.advanceTimersByTime(100)
    manager.stopScrolling()
    const reached = container.scrollTop
    vi.advanceTimersByTime(400)
    expect(container.scrollTop).toBe(reached)
    manager.scrollTo(container, reached + 3)
    vi.advanceTimersByTime(400)
    expect(container.scrollTop).toBe(reached + 3)
  })
})
