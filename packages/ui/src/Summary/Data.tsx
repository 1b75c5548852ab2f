/*
 * Draws one figure as an optional icon beside two short texts, the name in the dimmest variant and
 * the value below it in the markup.
 */
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './Summary.module.css'

export interface SummaryDataProps {
  icon?: ReactNode
  label?: FacetProp<string>
  value?: FacetProp<string>
}

/** One figure with its name. */
export function SummaryData({ icon, label, value }: SummaryDataProps) {
  // Inside a `Summary`, 'inherit' resolves to the role that its provider hands down, so the figure
  // needs no role prop of its own.
  const { background } = useSemanticColors('inherit')
  const { dimmest } = useSemanticVariants()
  return (
    <div className={clsx(styles.data, background.base)}>
      {icon}
      <div className={styles.texts}>
        <Typography type="captionShort" variant={dimmest}>
          {label}
        </Typography>
        <Typography type="captionShort">{value}</Typography>
      </div>
    </div>
  )
}
