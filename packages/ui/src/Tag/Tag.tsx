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
  const colors = useSemanticColors()
  const classes = usePropMap(
    (role) => clsx(styles.chip, colors[role].background.base, colors[role].text.base),
    [colors],
    [role],
  )
  return (
    <div className={styles.tag}>
      <fast-div className={classes}>
        <Typography type="body" role={role}>
          <EllipsisPrimitive>{children}</EllipsisPrimitive>
        </Typography>
      </fast-div>
    </div>
  )
}
