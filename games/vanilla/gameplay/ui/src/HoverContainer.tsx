import type { ReactNode } from 'react'
import styles from './HoverContainer.module.css'

/** Floats above what it belongs to. */
export function HoverContainer({ children }: { children?: ReactNode }) {
  return <fast-div className={styles.container}>{children}</fast-div>
}
