import type { ReactNode } from 'react'
import styles from './ListItem.module.css'

/** The texts of a row, one below the other. */
export function ListItemMain({ children }: { children?: ReactNode }) {
  return <div className={styles.main}>{children}</div>
}
