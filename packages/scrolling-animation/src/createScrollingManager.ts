import { ease } from './ease'

const DURATION = 300

/** Pixels under which bringing an element into view is not worth a movement. */
const SMALLEST_MOVE = 5

export interface ScrollingOptions {
  /** Jump to the target in the next frame instead of gliding there. */
  disabledTransition?: boolean
  /** 2 is twice as fast. */
  speedFactor?: number
  /** "center" brings centre to centre; anything else, leading edge to leading edge. */
  align?: string
  /** Pixels to scroll beyond the target. */
  scrollOffset?: number
  /** "x" scrolls sideways; anything else, up and down. */
  axis?: string
}

export interface ScrollingManager {
  scrollIntoView: (container: Element, element: Element) => void
  scrollTo: (container: Element, position: number) => void
  stopScrolling: () => void
}

/** Moves the scroll position of one container at a time. All measuring is done before it starts. */
export function createScrollingManager({
  disabledTransition = false,
  speedFactor = 1,
  align = 'center',
  scrollOffset = 0,
  axis = 'y',
}: ScrollingOptions = {}): ScrollingManager {
  const scrollPosition = axis === 'x' ? 'scrollLeft' : 'scrollTop'
  const duration = DURATION / speedFactor
  let frame = 0

  const stopScrolling = () => cancelAnimationFrame(frame)

  function scrollBy(container: Element, distance: number) {
    const start = container[scrollPosition]
    const startTime = Date.now()
    const step = () => {
      const elapsed = Date.now() - startTime
      const isFinished = disabledTransition || elapsed > duration
      const covered = isFinished ? 1 : ease(elapsed / duration)
      container[scrollPosition] = Math.round(start + covered * distance)
      if (!isFinished) frame = requestAnimationFrame(step)
    }
    frame = requestAnimationFrame(step)
  }

  return {
    scrollIntoView: (container, element) => {
      stopScrolling()
      const outer = extent(container, axis)
      const inner = extent(element, axis)
      const centring = align === 'center' ? (inner.size - outer.size) / 2 : 0
      const distance = inner.start - outer.start + centring + scrollOffset
      if (Math.abs(distance) >= SMALLEST_MOVE) scrollBy(container, distance)
    },
    scrollTo: (container, position) => {
      stopScrolling()
      scrollBy(container, position - container[scrollPosition])
    },
    stopScrolling,
  }
}

function extent(element: Element, axis: string) {
  const { left, top, width, height } = element.getBoundingClientRect()
  return axis === 'x' ? { start: left, size: width } : { start: top, size: height }
}
