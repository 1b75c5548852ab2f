import { useMemo } from 'react'
import { Reflection } from '@pallix/ui-primitive'
import { isFacet, useFacetUnwrap, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './ProgressBar.module.css'

// Colours themselves, because the game's view resolves no variables in inline styles.
const TRACK = '#313233'
const FILL = '#2e6be5'
const COMPLEMENT = '#ffb366'

export interface ProgressBarProps {
  /** The filled fraction, from 0 to 1. */
  percentage: FacetProp<number>
  tall?: FacetProp<boolean>
  /** Where no threshold applies. */
  fillColor?: FacetProp<string>
  /** Colours by the fraction from which they hold. Keep the record the same between renders. */
  fillColorThresholds?: Readonly<Record<number, string>>
  /** Gives the part that is not filled a colour too: its own, or the usual one for `true`. */
  fillComplement?: FacetProp<boolean | string>
}

/** Shows how far something has come, or how full it is. */
export function ProgressBar({
  percentage,
  tall = false,
  fillColor = FILL,
  fillColorThresholds,
  fillComplement = false,
}: ProgressBarProps) {
  if (!isFacet(percentage) && (percentage < 0 || percentage > 1)) {
    console.warn('Percentage needs to be a valid number from 0 to 1')
  }
  const thresholds = useMemo(() => sortThresholds(fillColorThresholds), [fillColorThresholds])

  return (
    <fast-div
      className={usePropMap((tall) => clsx(styles.track, tall && styles.tall), [], [tall])}
      style={{ backgroundColor: usePropMap(trackColor, [], [fillComplement]) }}
    >
      <Reflection effect="bevel" thin reversed={useFacetUnwrap(fillComplement) === false} />
      <fast-div
        className={styles.fill}
        style={{
          width: usePropMap(fillWidth, [], [percentage]),
          backgroundColor: usePropMap(
            (fillColor, percentage) =>
              thresholds.find(({ from }) => from <= percentage)?.color ?? fillColor,
            [thresholds],
            [fillColor, percentage],
          ),
        }}
      >
        <Reflection effect="bevel" thin right={false} />
      </fast-div>
    </fast-div>
  )
}

/** Nothing done of nothing to do is no number, and an empty bar. */
const fillWidth = (percentage: number) =>
  `${Math.min(100, Math.max(0, Math.round(percentage * 100) || 0))}%`

const trackColor = (complement: boolean | string) =>
  complement === true ? COMPLEMENT : complement || TRACK

function sortThresholds(thresholds: ProgressBarProps['fillColorThresholds']) {
  if (!thresholds) return []
  const highestFirst = Object.entries(thresholds)
    .map(([from, color]) => ({ from: Number(from), color }))
    .sort((a, b) => b.from - a.from)
  if (highestFirst.length === 0) console.warn('Empty thresholds object passed to ProgressBar.')
  return highestFirst
}
