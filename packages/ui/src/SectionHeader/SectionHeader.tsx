/*
 * Draws a title with an optional description below it on a coloured block. One role goes to the
 * background and to both texts, so that they change together.
 */
import {
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import styles from './SectionHeader.module.css'

export interface SectionHeaderProps {
  title: FacetProp<string>
  /**
   * Null and undefined both leave the description out. Any other value keeps its line, even a
   * facet that has no text yet, since only the prop itself is checked.
   */
  description?: FacetProp<string> | null
  role?: InheritableRole
}

/** Names a section of a screen, and says what it is about. */
export function SectionHeader({ title, description, role = 'neutral' }: SectionHeaderProps) {
  const { background } = useSemanticColors(role)
  const { dimmer } = useSemanticVariants()
  return (
    <div className={background.base}>
      <Spacing size={6} />
      <Typography type="sectionHeader" role={role} className={styles.title}>
        <Spacing size={6} />
        <fast-text text={title} />
      </Typography>
      {description !== undefined && description !== null && (
        <Typography type="captionShort" role={role} variant={dimmer} className={styles.description}>
          {description}
        </Typography>
      )}
      <Spacing size={1} />
    </div>
  )
}
