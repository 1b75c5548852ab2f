import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Badge.module.css'

export interface BadgeProps {
  /** The number of news. Without one, the badge is a dot. */
  children?: FacetProp<number> | null
  role?: InheritableRole
  /** The highest number that is shown as it is; 0 lets all numbers through. */
  overflowCount?: number
}

/** Tells that there is something new, and how much of it. */
export function Badge({ children, role = 'destructiveTint', overflowCount = 99 }: BadgeProps) {
  const { background, border, text } = useSemanticColors(role)
  const colors = clsx(background.base, border.base, text.base)
  if (children === undefined || children === null) {
    return <div className={clsx(styles.badge, styles.dot, colors)} />
  }
  return (
    <div className={clsx(styles.badge, styles.counter, colors)}>
      <Count role={role} overflowCount={overflowCount} count={children} />
    </div>
  )
}

interface CountProps extends Required<Pick<BadgeProps, 'role' | 'overflowCount'>> {
  count: FacetProp<number>
}

function Count({ role, overflowCount, count }: CountProps) {
  const text = usePropMap(
    (count) => (overflowCount && count > overflowCount ? `+${overflowCount}` : String(count)),
    [overflowCount],
    [count],
  )
  return (
    <Typography type="body" role={role} align="center" className={styles.count}>
      {text}
    </Typography>
  )
}
