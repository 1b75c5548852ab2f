import { useContext, type RefObject } from 'react'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetState,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { resizeRecalculationContext } from './contexts'
import { useIsDisplayed } from './displayed'
import { observeResize } from './observeResize'
import { useSizeInPixelsFacet } from './useSizeInPixels'

/**
 * Calls back with an element's rectangle whenever its size or place has changed, and when a screen
 * or tab that was covered shows again.
 */
export function useOnComponentResize(
  element: RefObject<Element>,
  /** Keep it the same between renders: a new function starts the observation afresh. */
  callback: (rectangle: DOMRect) => void,
): void {
  const recalculation = useContext(resizeRecalculationContext)
  useFacetEffect(
    (isDisplayed) =>
      isDisplayed && element.current
        ? observeResize(element.current, callback, recalculation)
        : undefined,
    [element, callback, recalculation],
    [useIsDisplayed()],
  )
}

/** Makes every size observer under the same scaling provider measure again. */
export function useOnComponentResizeForceRecalculate(): () => void {
  return useContext(resizeRecalculationContext).recalculate
}

/** "unknown" until measured: draw a placeholder meanwhile. */
export type SmallerThanResult = 'unknown' | 'smaller' | 'bigger'

/** Compares an element's width with a size in rem, each time the element has changed. */
export function useIsComponentSmallerThan(
  element: RefObject<Element>,
  widthInRem: FacetProp<number>,
): Facet<SmallerThanResult> {
  const [result, setResult] = useFacetState<SmallerThanResult>('unknown')
  const onResize = useFacetCallback(
    (pixels) => (rectangle: DOMRect) => {
      setResult(rectangle.width < pixels ? 'smaller' : 'bigger')
    },
    [setResult],
    [useSizeInPixelsFacet(widthInRem)],
  )
  useOnComponentResize(element, onResize)
  return result
}
