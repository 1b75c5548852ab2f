import { useWindowBreakpoint } from '@pallix/scaling'
import styles from './emptyStateArt.module.css'

const classes = {
  narrow: styles.emptyStateArtSmall,
  tablet: styles.emptyStateArtMedium,
  desktop: styles.emptyStateArtLarge,
}

/**
 * Sizes the picture of an `EmptyStateMessage` on the screens of the hosted-server service by the
 * window's width. Their pictures have 128 by 48 pixels.
 */
export const useVantalsEmptyStateImageClass = (): string => classes[useWindowBreakpoint(70, 100)]
