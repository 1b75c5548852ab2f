import { useCallback, type RefObject } from 'react'
import { useOnComponentResize, useSizeInPixelsFacet } from '@pallix/scaling'
import { useFacetMap, useFacetState, type Facet } from '@pallix/vessa'

const RATIO = 9 / 16

/** The height of a picture that fills the element's width, or the least one in rem: the view has no `max()`. */
export function useImageAspectRatio(
  element: RefObject<HTMLElement>,
  minHeight: number,
): Facet<string> {
  const [width, setWidth] = useFacetState(0)
  useOnComponentResize(
    element,
    useCallback((rectangle) => setWidth(rectangle.width), [setWidth]),
  )
  return useFacetMap(
    (width, minHeight) => (width === 0 ? '0px' : `${Math.max(width * RATIO, minHeight)}px`),
    [],
    [width, useSizeInPixelsFacet(minHeight)],
  )
}
