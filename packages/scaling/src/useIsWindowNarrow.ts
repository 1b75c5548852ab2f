import { useEffect, useState } from 'react'
import { NO_VALUE, useFacetCallback, useFacetState, type Facet } from '@pallix/vessa'
import { onWindowResize } from './onWindowResize'
import { useSizeInPixels, useSizeInPixelsFacet } from './useSizeInPixels'

const DEFAULT_WIDTH = 99.9

/**
 * True while the window is no wider than a width in rem. A new interface scale shows with the next
 * resize of the window, which the game sends once it has applied the scale.
 */
export function useIsWindowNarrowFacet(widthInRem = DEFAULT_WIDTH): Facet<boolean> {
  const size = useSizeInPixelsFacet(widthInRem)
  const pixels = size.get()
  const [isNarrow, setIsNarrow] = useFacetState(pixels !== NO_VALUE && window.innerWidth <= pixels)
  const evaluate = useFacetCallback(
    (pixels) => () => setIsNarrow(window.innerWidth <= pixels),
    [setIsNarrow],
    [size],
  )

  useEffect(() => {
    evaluate()
    return onWindowResize(evaluate)
  }, [evaluate])

  return isNarrow
}

/** @deprecated Renders the component again at every change: prefer `useIsWindowNarrowFacet`. */
export function useIsWindowNarrow(widthInRem = DEFAULT_WIDTH): boolean {
  const pixels = useSizeInPixels(widthInRem)
  const [isNarrow, setIsNarrow] = useState(() => window.innerWidth <= pixels)

  useEffect(() => {
    const evaluate = () => setIsNarrow(window.innerWidth <= pixels)
    evaluate()
    return onWindowResize(evaluate)
  }, [pixels])

  return isNarrow
}
