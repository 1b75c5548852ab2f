/*
 * Draws three bars, a plain one, one with colour thresholds and one with its complement filled, at
 * five fractions from 0 to 1; the label multiplies by 100, so 0.2 reads as 20 %.
 */
import { ProgressBar, Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * Keys use the same 0 to 1 scale as the fractions below, and 0.5 is in both, so one bar sits
 * exactly on a threshold.
 */
const thresholds = { 0: '#3c8527', 0.5: '#e5a52e', 0.8: '#c33636' }

export default function ProgressBars() {
  return (
    <Ground>
      <ScrollView>
        {[0, 0.2, 0.5, 0.95, 1].map((part) => (
          <div key={part} className={styles.narrow}>
            <Typography type="body">{`${part * 100} %`}</Typography>
            <ProgressBar percentage={part} />
            <ProgressBar percentage={part} tall fillColorThresholds={thresholds} />
            <ProgressBar percentage={part} tall fillComplement />
          </div>
        ))}
      </ScrollView>
    </Ground>
  )
}
