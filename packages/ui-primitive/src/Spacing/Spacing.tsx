import { useFacetMap, type Facet } from '@pallix/vessa'
import styles from './Spacing.module.css'

/** The steps of the spacing scale, from 0.4 rem to 6.4 rem; 0 is no space. */
export type SpacingSize = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8

/** The same steps in rem, by size, for whoever works out places. */
export const spacingSizesRem = [0, 0.4, 0.8, 1.2, 1.6, 2, 2.4, 3.2, 6.4] as const

const classOf = (size: SpacingSize) => styles[`size${size}`]

/** An empty square that keeps two neighbours apart. */
export function Spacing({ size }: { size: SpacingSize }) {
  return <div className={classOf(size)} />
}

function FacetSpacing({ size }: { size: Facet<SpacingSize> }) {
  return <fast-div className={useFacetMap(classOf, [], [size])} />
}

/** The space at the foot of something that scrolls. It gives way before a scrollbar would be needed. */
function FootSpacing({ size }: { size: SpacingSize }) {
  const height = spacingSizesRem[size]
  return (
    <div
      className={styles.foot}
      style={{ flexBasis: `${height / 3}rem`, maxHeight: `${height}rem` }}
    />
  )
}

Spacing.Facet = FacetSpacing
Spacing.Foot = FootSpacing
