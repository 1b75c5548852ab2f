import type { RefObject } from 'react'
import { getAxisNames, isMirrored, type AxisNames } from './axis'

/** Drawn depth of the handle, in pixels. */
const HANDLER_3D_OVERFLOW_SIZE = 12
const MIN_HANDLER_SIZE_LARGE_SCROLLABLE_AREA = 40
const MIN_HANDLER_SIZE_SMALL_SCROLLABLE_AREA = 16
const MAX_HORIZONTAL_HANDLER_WIDTH_PERCENTAGE = 0.4

interface Options {
  scrollingContainerRef: RefObject<Element>
  handlerRef: RefObject<HTMLElement>
  /** The way along which the handle moves. */
  railRef: RefObject<HTMLElement>
  isHorizontal: boolean
  /** Pixels that the bar keeps clear at its end. */
  getLegendOffset: () => number
  onScroll: () => void
}

/**
 * Keeps a handle where the content is scrolled to, until the returned function is called. The view
 * tells nothing about scrolling, so this looks once per frame; it measures and writes only after
 * something has changed, in the frame after, when boxes show that change.
 */
export function followScroll({
  scrollingContainerRef,
  handlerRef,
  railRef,
  isHorizontal,
  getLegendOffset,
  onScroll,
}: Options): () => void {
  const axis = getAxisNames(isHorizontal)
  const layOut = isHorizontal ? layOutHorizontal : layOutVertical
  let frame = 0
  let isLayoutDue = true
  let scrollOffset: number | undefined
  let legendOffset: number | undefined
  let windowSize: number | undefined
  let contentSize: number | undefined
  let containerSize: number | undefined

  const step = () => {
    const container = scrollingContainerRef.current
    const handler = handlerRef.current
    const rail = railRef.current
    if (!container || !handler || !rail) return
    const scrollOffsetNow = container[axis.scrollOffset]
    const legendOffsetNow = getLegendOffset()
    const windowSizeNow = window[axis.windowSize]
    const contentSizeNow = container[axis.scrollSize]
    const box = container.getBoundingClientRect()
    const containerSizeNow = box[axis.size]

    if (isLayoutDue) {
      isLayoutDue = box.width === 0 || box.height === 0
      if (!isLayoutDue) {
        const range = contentSizeNow - containerSizeNow
        // A bar that is kept although the content fits has nowhere to go.
        const fraction = range > 0 ? Math.min(1, Math.abs(scrollOffsetNow) / range) : 0
        layOut({ container, handler, rail, box, axis, fraction, legendOffset: legendOffsetNow })
      }
    }

    if (scrollOffset !== undefined && scrollOffset !== scrollOffsetNow) onScroll()
    if (
      scrollOffset !== scrollOffsetNow ||
      legendOffset !== legendOffsetNow ||
      windowSize !== windowSizeNow ||
      contentSize !== contentSizeNow ||
      containerSize !== containerSizeNow
    ) {
      scrollOffset = scrollOffsetNow
      legendOffset = legendOffsetNow
      windowSize = windowSizeNow
      contentSize = contentSizeNow
      containerSize = containerSizeNow
      isLayoutDue = true
    }
    frame = requestAnimationFrame(step)
  }

  step()
  return () => cancelAnimationFrame(frame)
}

interface Layout {
  container: Element
  handler: HTMLElement
  rail: HTMLElement
  box: DOMRect
  axis: AxisNames
  fraction: number
  legendOffset: number
}

function layOutVertical({ handler, rail, legendOffset, fraction, ...view }: Layout) {
  const area = view.box.height - legendOffset
  const inset = rail.getBoundingClientRect().top - view.box.top
  const size = Math.max(getMinSize(area), getFluidSize(view, area) - 2 * inset)
  const topPX = fraction * (area - size - 2 * inset)
  // Keys of the game's view, which takes pixels without parsing a text.
  Object.assign(handler.style, { topPX, heightPX: size })
  Object.assign(rail.style, { bottomPX: legendOffset })
}

/** The handle's middle travels the rail, which therefore ends half a handle before the bar does. */
function layOutHorizontal({ handler, rail, fraction, ...view }: Layout) {
  const area = view.box.width
  const longest = MAX_HORIZONTAL_HANDLER_WIDTH_PERCENTAGE * area
  const size = Math.max(getMinSize(area), Math.min(longest, getFluidSize(view, area)))
  handler.style.left = `${(isMirrored(view.axis) ? 1 - fraction : fraction) * 100}%`
  handler.style.marginLeft = `${-size / 2}px`
  Object.assign(handler.style, { widthPX: size })
  Object.assign(rail.style, { leftPX: size / 2, rightPX: size / 2 })
}

/** As much of the area as the area is of the content. */
const getFluidSize = ({ container, axis }: Pick<Layout, 'container' | 'axis'>, area: number) =>
  (area / container[axis.scrollSize]) * area

const getMinSize = (area: number) =>
  area > MIN_HANDLER_SIZE_LARGE_SCROLLABLE_AREA + HANDLER_3D_OVERFLOW_SIZE
    ? MIN_HANDLER_SIZE_LARGE_SCROLLABLE_AREA
    : MIN_HANDLER_SIZE_SMALL_SCROLLABLE_AREA
