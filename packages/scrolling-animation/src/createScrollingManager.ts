const DURATION = 300
/** Shorter ways are not worth a movement. */
const MIN_DISTANCE = 5
/**
 * Rows get their true heights only near the view, so an element may stand elsewhere once the container
 * has come to it. It then takes a few jumps more.
 */
const MAX_JUMPS = 6

export interface ScrollingOptions {
  /** The container jumps to its target at the next frame. */
  disabledTransition?: boolean
  /** The animation lasts 300 ms divided by this; above 0. */
  speedFactor?: number
  /**
   * "center" brings centre to centre, "reveal" goes as far as it takes to see the element's end,
   * and anything else brings leading edge to leading edge.
   */
  align?: string
  /** Pixels added to the target: the element ends that much higher, or further left. */
  scrollOffset?: number
  axis?: 'x' | 'y'
  /** Called when the animation has come to its end by itself, or had nowhere to go. */
  onEnd?: () => void
}

export interface ScrollingManager {
  /** Scrolls the container until the element stands where the alignment says. */
  scrollIntoView: (container: Element, element: Element) => void
  scrollTo: (container: Element, position: number) => void
  /** Nothing is written any more, also not by a frame that was already asked for. */
  stopScrolling: () => void
}

/** Fast at first, then coming to rest. */
const ease = (progress: number) => (progress - 1) ** 3 + 1

/** Animates the scroll position of one container at a time along one axis. */
export function createScrollingManager({
  disabledTransition = false,
  speedFactor = 1,
  align = 'center',
  scrollOffset = 0,
  axis = 'y',
  onEnd,
}: ScrollingOptions = {}): ScrollingManager {
  const duration = DURATION / speedFactor
  const isHorizontal = axis === 'x'
  const position = isHorizontal ? 'scrollLeft' : 'scrollTop'

  // Held only while the animation runs, so that a finished one keeps no removed element alive.
  let container: Element | undefined
  /** What is to come into view, unless a position was given. */
  let aim: Element | undefined
  let jumpsLeft = 0
  let startPosition = 0
  let distance = 0
  let startTime = 0
  let hasArrived = false
  let isFrameRequested = false

  const requestFrame = () => {
    if (isFrameRequested) return
    isFrameRequested = true
    requestAnimationFrame(step)
  }

  const getWay = (target: Element, element: Element) => {
    const outer = target.getBoundingClientRect()
    const inner = element.getBoundingClientRect()
    let way = isHorizontal ? inner.left - outer.left : inner.top - outer.top
    if (align === 'center') {
      way += isHorizontal ? (inner.width - outer.width) / 2 : (inner.height - outer.height) / 2
    }
    if (align === 'reveal') {
      const rest = isHorizontal ? inner.right - outer.right : inner.bottom - outer.bottom
      return Math.max(0, Math.min(way, rest + scrollOffset))
    }
    return way + scrollOffset
  }

  const end = () => {
    container = aim = undefined
    onEnd?.()
  }

  const jump = (target: Element, element: Element) => {
    const way = getWay(target, element)
    if (Math.abs(way) < MIN_DISTANCE || jumpsLeft-- === 0) return end()
    target[position] = Math.round(target[position] + way)
    requestFrame()
  }

  const step = () => {
    isFrameRequested = false
    if (!container) return
    if (hasArrived && aim) return jump(container, aim)
    const elapsed = Date.now() - startTime
    hasArrived = disabledTransition || elapsed > duration
    const progress = hasArrived ? 1 : elapsed / duration
    container[position] = Math.round(startPosition + ease(progress) * distance)
    if (hasArrived && !aim) end()
    else requestFrame()
  }

  const start = (target: Element, way: number, element?: Element) => {
    container = target
    aim = element
    jumpsLeft = MAX_JUMPS
    startPosition = target[position]
    distance = way
    startTime = Date.now()
    hasArrived = false
    requestFrame()
  }

  return {
    scrollIntoView(target, element) {
      const way = getWay(target, element)
      if (Math.abs(way) < MIN_DISTANCE) end()
      else start(target, way, element)
    },
    scrollTo(target, to) {
      start(target, to - target[position])
    },
    stopScrolling() {
      container = aim = undefined
    },
  }
}
