import { useFacetMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useImageBreakpointFacet } from '../../hooks'
import styles from './messageArt.module.css'

/** One scene in two pictures, the large one with twice the width and height. */
export interface MessageArt {
  large: string
  small: string
  /** Most scenes are 256 by 96 pixels large, framed ones 260 by 100, low ones by 72, high ones by 120; short ones 224 by 96, wide ones 296 by 114. */
  format?: 'scene' | 'framed' | 'low' | 'high' | 'short' | 'wide'
}

/**
 * The picture of an `EmptyStateMessage`, with its size. A narrow window or place, such as a drawer,
 * shows the small one, which has less around its middle.
 */
export function useMessageArt(
  { large, small, format = 'scene' }: MessageArt,
  isPlaceNarrow = false,
) {
  const isWindowNarrow = useImageBreakpointFacet({ wide: 8, narrow: 6, width: 256 })
  const isSmall = useFacetMap(
    (isWindowNarrow) => isWindowNarrow || isPlaceNarrow,
    [isPlaceNarrow],
    [isWindowNarrow],
  )
  return {
    imgSrc: useFacetMap((isSmall) => (isSmall ? small : large), [small, large], [isSmall]),
    imgClass: useFacetMap(
      (isSmall) => clsx(styles[format], isSmall ? styles.small : styles.large),
      [format],
      [isSmall],
    ),
  }
}
