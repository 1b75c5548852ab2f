/*
 * Lays out names with their values, and progress as a value out of a total with a bar below. The
 * list provides its role, and the rows take their background from it by asking for inherited
 * colours. Progress builds its text row from Pair, so a change to Pair shows in both.
 */
import { useLocalization } from '@pallix/localization'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { ProgressBar } from '../ProgressBar'
import styles from './DescriptionList.module.css'

export interface DescriptionListProps {
  children?: ReactNode
  role?: InheritableRole
}

/** A table of names and values. */
export function DescriptionList({ children, role = 'neutral100' }: DescriptionListProps) {
  return (
    <SemanticRoleProvider role={role}>
      <div className={styles.list}>{children}</div>
    </SemanticRoleProvider>
  )
}

export interface DescriptionListPairProps {
  label: FacetProp<string>
  value: FacetProp<string>
  /** Stands before the value. */
  icon?: ReactNode
}

/**
 * Label and value are shortened separately, each in its own EllipsisPrimitive, so a long one does
 * not take the other with it. The gap is drawn only along with an icon.
 */
function Pair({ label, value, icon }: DescriptionListPairProps) {
  const { background } = useSemanticColors('inherit')
  const { dimmer } = useSemanticVariants()
  return (
    <div className={clsx(styles.pair, background.base)}>
      <Typography type="captionShort" variant={dimmer}>
        <EllipsisPrimitive>{label}</EllipsisPrimitive>
      </Typography>
      <Typography
        type="captionShort"
        variant={dimmer}
        verticalAlign="center"
        className={styles.value}
      >
        {icon && (
          <>
            {icon}
            <Spacing size={1} />
          </>
        )}
        <EllipsisPrimitive>{value}</EllipsisPrimitive>
      </Typography>
    </div>
  )
}

export interface DescriptionListProgressProps {
  label?: FacetProp<string>
  /**
   * A plain number like the total, not a facet, so a change needs a new render.
   */
  value: number
  total: number
}

function Progress({ label, value, total }: DescriptionListProgressProps) {
  const { t } = useLocalization('DescriptionList')
  const { background } = useSemanticColors('inherit')
  // With 3 of 4 the text is 3/4 and the bar gets 0.75. A total of 0 gives 0, as dividing by it
  // would yield NaN or Infinity. An empty label is kept; the default text steps in when there is
  // none.
  return (
    <div className={clsx(styles.progress, background.base)}>
      <Pair label={label ?? t('.progressLabel')} value={`${value}/${total}`} />
      <div className={styles.bar}>
        <ProgressBar tall percentage={total > 0 ? value / total : 0} />
        <Spacing size={2} />
      </div>
    </div>
  )
}

DescriptionList.Pair = Pair
DescriptionList.Progress = Progress
