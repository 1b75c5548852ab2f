/*
 * Draws a star, a score and a number of votes in one line, for the card and the list row alike.
 */
import { Typography } from '@pallix/ui'
import { IconStarGolden } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import styles from './TemplateItem.module.css'

/**
 * Both texts come ready to show, such as "4.3" and "(7)". Either may be empty when there is no
 * number, and the star is drawn even then.
 */
export interface RatingProps {
  rating: Facet<string>
  voteCount: Facet<string>
  variant: string
}

/** How good buyers find a template, and how many have said so. */
export const Rating = ({ rating, voteCount, variant }: RatingProps) => (
  <div className={styles.line}>
    <IconStarGolden />
    <Spacing size={2} />
    <Typography type="captionShort" variant={variant}>
      {rating}
    </Typography>
    <Spacing size={2} />
    <Typography type="captionShort" variant={variant}>
      {voteCount}
    </Typography>
  </div>
)
