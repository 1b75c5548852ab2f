import type { RefObject } from 'react'
import { useIsDisplayed } from '@pallix/scaling'
import { useFacetLayoutEffect, useFacetState, type Facet } from '@pallix/vessa'
import { getSlotCount, getWindowStart } from './slots'

interface Measures {
  rowCount: Facet<number>
  /** Pixels from the top of one row to the top of the next. */
  rowPitch: Facet<number>
  visibleHeight: Facet<number>
  headerHeight: Facet<number>
  /** Pixels added to the height of the first row. */
  firstRowOffset: Facet<number>
  overflowCount: number
}

/** How many slots the list needs, and the first row of the window that they show. */
export function useSlots(scroller: RefObject<HTMLElement>, measures: Measures) {
  const { rowCount, rowPitch, visibleHeight, headerHeight, firstRowOffset } = measures
  const { overflowCount } = measures
  const [slotCount, setSlotCount] = useFacetState(1)
  const [windowStart, setWindowStart] = useFacetState(-overflowCount)

  useFacetLayoutEffect(
    (visibleHeight, rowPitch, rowCount) => {
      // A hidden list has no height. It will need the same slots when it shows again.
      if (visibleHeight === 0 || rowPitch === 0) return
      setSlotCount(getSlotCount(visibleHeight, rowPitch, rowCount, overflowCount))
    },
    [overflowCount, setSlotCount],
    [visibleHeight, rowPitch, rowCount],
  )

  useFacetLayoutEffect(
    (isDisplayed, rowPitch, headerHeight, firstRowOffset) => {
      if (!isDisplayed) return
      let frame = 0
      let lastOffset: number | undefined
      const follow = () => {
        frame = requestAnimationFrame(follow)
        const offset = scroller.current?.scrollTop ?? 0
        if (offset === lastOffset) return
        // Without a box it always reads 0, and will be back at its old offset when it shows again.
        // The focused row must still be there by then.
        if (offset === 0 && scroller.current?.clientHeight === 0) return
        lastOffset = offset
        setWindowStart(
          getWindowStart(offset - headerHeight + firstRowOffset, rowPitch, overflowCount),
        )
      }
      follow()
      return () => cancelAnimationFrame(frame)
    },
    [scroller, overflowCount, setWindowStart],
    [useIsDisplayed(), rowPitch, headerHeight, firstRowOffset],
  )

  return { slotCount, windowStart }
}
