import { useFacetMap } from '@pallix/vessa'
import { useImageBreakpointFacet } from '../../hooks'
import styles from './messageArt.module.css'

/** One scene in two pictures, of 256 by 96 and of 128 by 48 pixels. */
export interface MessageArt {
  large: string
  small: string
}

/**
 * The picture of an `EmptyStateMessage`, with its size. A narrow window or place, such as a drawer,
 * shows the small one, which has less around its middle.
 */
export function useMessageArt({ large, small }: MessageArt, isPlaceNarrow = false) {
  const isWindowNarrow = useImageBreakpointFacet({ wide: 8, narrow: 6, width: 256 })
  const isSmall = useFacetMap(
    (isWindowNarrow) => isWindowNarrow || isPlaceNarrow,
    [isPlaceNarrow],
    [isWindowNarrow],
  )
  return {
    imgSrc: useFacetMap((isSmall) => (isSmall ? small : large), [small, large], [isSmall]),
    imgClass: useFacetMap((isSmall) => (isSmall ? styles.small : styles.large), [], [isSmall]),
  }
}
