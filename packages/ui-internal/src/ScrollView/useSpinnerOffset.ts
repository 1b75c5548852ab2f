import type { RefObject } from 'react'
import { useIsDisplayed } from '@pallix/scaling'
import { useFacetEffect, useFacetState, useFacetWrap, type FacetProp } from '@pallix/vessa'

/** The size of the part that the spinner leaves uncovered, in pixels. */
export function useSpinnerOffset(
  alwaysVisibleRef: RefObject<Element>,
  isLoading: FacetProp<boolean>,
  horizontal: boolean,
) {
  const [offset, setOffset] = useFacetState(0)
  useFacetEffect(
    (isLoading, isDisplayed) => {
      if (!isDisplayed) return
      let frame = 0
      const measure = () => {
        const box = alwaysVisibleRef.current?.getBoundingClientRect()
        if (!box) return
        setOffset(horizontal ? box.width : box.height)
        // The part may still be coming in.
        if (isLoading) frame = requestAnimationFrame(measure)
      }
      measure()
      return () => cancelAnimationFrame(frame)
    },
    [alwaysVisibleRef, horizontal, setOffset],
    [useFacetWrap(isLoading), useIsDisplayed()],
  )
  return offset
}
