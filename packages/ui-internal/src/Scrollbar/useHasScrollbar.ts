import { useLayoutEffect, type RefObject } from 'react'
import { useFacetState, type Facet } from '@pallix/vessa'
import { getAxisNames } from './axis'

/** Milliseconds between two looks: the view does not tell when content changes its size. */
const POLL_INTERVAL = 1000

/**
 * Whether an element's content is longer than the element. With `stopTrackingScrollDimensions` this
 * is all there is to it; otherwise a bar that made the content fit by taking its room stays.
 */
export function useHasScrollbar(
  ref: RefObject<Element>,
  horizontal = false,
  stopTrackingScrollDimensions = false,
): Facet<boolean> {
  const [hasScrollbar, setHasScrollbar] = useFacetState(false)

  // Before the view draws, so that a bar beside the content is there in the first picture.
  useLayoutEffect(() => {
    const axis = getAxisNames(horizontal)
    let hadScrollbar = false
    let windowSizeBefore = 0
    let contentSizeAfter = 0
    let containerSizeAfter = 0

    const look = () => {
      const element = ref.current
      // A hidden element has no height at all, and nothing can be said about it.
      if (!element || element.scrollHeight === 0) return
      const contentSize = element[axis.scrollSize]
      const containerSize = element.getBoundingClientRect()[axis.size]
      const isOverflowing = contentSize > Math.ceil(containerSize)
      if (stopTrackingScrollDimensions) return setHasScrollbar(isOverflowing)

      // Without the bar the content would be too long, with it the content fits: removing the bar
      // for that would bring it back, again and again. Only another size of anything ends this.
      const hasScrollbarNow = hasScrollbar.get() === true
      const windowSize = window[axis.windowSize]
      if (!hasScrollbarNow && isOverflowing) {
        windowSizeBefore = windowSize
        requestAnimationFrame(look)
      }
      if (hasScrollbarNow && !hadScrollbar) {
        contentSizeAfter = contentSize
        containerSizeAfter = containerSize
      }
      hadScrollbar = hasScrollbarNow
      const fitsThanksToBar =
        hasScrollbarNow &&
        contentSize === contentSizeAfter &&
        containerSize === containerSizeAfter &&
        windowSize === windowSizeBefore
      setHasScrollbar(isOverflowing || fitsThanksToBar)
    }

    look()
    // A view that has not laid out the element yet has done so by then.
    const frame = requestAnimationFrame(look)
    const interval = setInterval(look, POLL_INTERVAL)
    return () => {
      cancelAnimationFrame(frame)
      clearInterval(interval)
    }
  }, [ref, horizontal, stopTrackingScrollDimensions, hasScrollbar, setHasScrollbar])

  return hasScrollbar
}
