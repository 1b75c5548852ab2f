/*
 * Draws a short text on the background of its role, in a typography of the same role, and lets it
 * wrap.
 */
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Tag.module.css'

export interface TagProps {
  children?: FacetProp<string>
  role: FacetProp<InheritableRole>
}

/** A short word about a thing, on its own colour. */
export function Tag({ children, role }: TagProps) {
  // Fetched without a role, which gives a table by role. The mapping below picks from it, so a
  // role held in a facet can change without a new render.
  const colors = useSemanticColors()
  const classes = usePropMap(
    (role) => clsx(styles.tag, colors[role].background.base),
    [colors],
    [role],
  )
  return (
    <Typography type="body" role={role} className={classes}>
      <EllipsisPrimitive mayWrap>{children}</EllipsisPrimitive>
    </Typography>
  )
}
