import { useFacetMap, type Facet } from '@pallix/vessa'
import { useImageBreakpointFacet } from '../../hooks'
import styles from './messageArt.module.css'

/**
 * The size of the picture in an `EmptyStateMessage`, for pictures of 256 by 96 pixels: a narrow
 * window and a narrow place, such as a drawer, show them at half their size.
 */
export function useMessageArtClass(isPlaceNarrow = false): Facet<string> {
  return useFacetMap(
    (isWindowNarrow) => (isWindowNarrow || isPlaceNarrow ? styles.small : styles.large),
    [isPlaceNarrow],
    [useImageBreakpointFacet({ wide: 8, narrow: 6, width: 256 })],
  )
}
