import type { ReactNode } from 'react'
import styles from './Lines.module.css'

/**
 * Puts the lines of a list below each other. As a plain block it costs a tenth of a column of flexible
 * boxes, in which a change inside one line measures all the others again.
 */
export function Lines({ children }: { children: ReactNode }) {
  return <div className={styles.lines}>{children}</div>
}
