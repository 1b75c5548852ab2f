import {
  NO_VALUE,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { DEFAULT_BASE_FONT_SIZE, useBaseFontSize } from './contexts'

/** A size in rem as pixels at the current interface scale. */
export function useSizeInPixelsFacet(sizeInRem: FacetProp<number>): Facet<number> {
  return useFacetMap(
    (size, baseFontSize) => size * baseFontSize,
    [],
    [useFacetWrap(sizeInRem), useBaseFontSize()],
  )
}

/** @deprecated Renders the component again at every new scale: prefer `useSizeInPixelsFacet`. */
export function useSizeInPixels(sizeInRem: number): number {
  const baseFontSize = useFacetUnwrap(useBaseFontSize())
  return sizeInRem * (baseFontSize === NO_VALUE ? DEFAULT_BASE_FONT_SIZE : baseFontSize)
}
