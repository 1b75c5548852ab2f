import { Spinner, TransitionPrimitive } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import styles from './Summary.module.css'

/** Milliseconds, as in the style sheet. */
const FADE_DURATION = 500

/** Covers whatever it stands in while that loads. */
export function SummarySpinner({ hidden }: { hidden: boolean }) {
  return (
    <TransitionPrimitive visible={!hidden} timeout={FADE_DURATION}>
      {(status) => (
        <div
          className={clsx(
            styles.spinner,
            (status === 'entering' || status === 'entered') && styles.shown,
          )}
        >
          <Spinner />
        </div>
      )}
    </TransitionPrimitive>
  )
}
