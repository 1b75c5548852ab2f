import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './ListHeader.module.css'

/** Height of a header with the gap above it that separates it from the section before. */
export const LIST_HEADER_HEIGHT_REM = 2.8 + 1.6

export interface ListHeaderProps {
  label?: FacetProp<string>
  role?: FacetProp<InheritableRole>
}

/** The title of a section: a tab, and a strip that runs on to the far edge of the list. */
export function ListHeader({ label = '', role = 'neutral' }: ListHeaderProps) {
  const colors = useSemanticColors()
  const headerClass = usePropMap(
    (role) => clsx(styles.header, colors[role].border.base),
    [colors],
    [role],
  )
  const tabClass = usePropMap(
    (role) => {
      const { background, border, text } = colors[role]
      return clsx(styles.tab, background.base, border.base, text.base)
    },
    [colors],
    [role],
  )
  const stripClass = usePropMap(
    (role) => clsx(styles.strip, colors[role].background.base, colors[role].border.base),
    [colors],
    [role],
  )
  return (
    <fast-div className={headerClass}>
      <fast-div className={tabClass}>
        <Typography type="captionShort" role={role}>
          <EllipsisPrimitive>{label}</EllipsisPrimitive>
        </Typography>
      </fast-div>
      <fast-div className={stripClass} />
    </fast-div>
  )
}
