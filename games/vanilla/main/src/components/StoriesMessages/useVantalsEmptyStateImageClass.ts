import { useWindowBreakpoint } from '@pallix/scaling'
import styles from './StoriesMessages.module.css'

/** Sizes the picture of an empty-state message, which has 128 by 48 pixels, by whole numbers. */
export const useVantalsEmptyStateImageClass = (): string => classes[useWindowBreakpoint(70, 100)]

const classes = {
  narrow: styles.emptyStateArtSmall,
  tablet: styles.emptyStateArtMedium,
  desktop: styles.emptyStateArtLarge,
}
