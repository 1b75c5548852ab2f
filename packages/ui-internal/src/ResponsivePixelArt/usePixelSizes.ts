import { useCallback, useRef } from 'react'
import { useOnComponentResize } from '@pallix/scaling'
import { useFacetMap, useFacetState } from '@pallix/vessa'

/** The size that a drawing has when each of its pixels takes one of the screen. */
export interface PixelSize {
  minWidth: number
  minHeight: number
  /** The width of a border around it. */
  minBorderWidth: number
}

/**
 * Enlarges a drawing by the greatest whole number at which it fits the width of a box, so that all
 * its pixels stay equal. Its height doesn't count: it may be longer than the box.
 */
export function usePixelSizes({ minWidth, minHeight, minBorderWidth }: PixelSize) {
  const box = useRef<HTMLDivElement>(null)
  const [scale, setScale] = useFacetState(1)
  const fullWidth = minWidth + 2 * minBorderWidth
  const fullHeight = minHeight + 2 * minBorderWidth

  useOnComponentResize(
    box,
    useCallback(
      ({ width }) => setScale(Math.max(1, Math.floor(width / fullWidth))),
      [fullWidth, setScale],
    ),
  )
  return {
    box,
    width: useFacetMap((scale) => `${fullWidth * scale}px`, [fullWidth], [scale]),
    height: useFacetMap((scale) => `${fullHeight * scale}px`, [fullHeight], [scale]),
    borderWidth: useFacetMap((scale) => `${minBorderWidth * scale}px`, [minBorderWidth], [scale]),
  }
}
