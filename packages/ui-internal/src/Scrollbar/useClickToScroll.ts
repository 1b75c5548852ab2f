/*
 * Turns the position of a click along a rail into a fraction and scrolls the container by it.
 */
import { useCallback, type RefObject } from 'react'
import { getAxisNames, scrollToFraction } from './axis'

/** A click handler for a scrollbar: it scrolls to the place that was clicked. */
export function useClickToScroll(
  scrollingContainerRef: RefObject<Element>,
  railRef: RefObject<Element>,
  horizontalScrollBar: boolean,
) {
  return useCallback(
    (event: MouseEvent) => {
      const container = scrollingContainerRef.current
      const rail = railRef.current
      // Either element may be unmounted when the click arrives.
      if (!container || !rail) return
      const axis = getAxisNames(horizontalScrollBar)
      const box = rail.getBoundingClientRect()
      // On a rail that starts at 100 and is 200 long, a click at 150 gives 0.25.
      const fraction = (event[axis.pointer] - box[axis.start]) / box[axis.size]
      scrollToFraction(container, axis, fraction)
    },
    [scrollingContainerRef, railRef, horizontalScrollBar],
  )
}
