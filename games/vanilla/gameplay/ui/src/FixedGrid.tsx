import { useSizeInPixels } from '@pallix/scaling'
import type { ReactNode } from 'react'
import styles from './FixedGrid.module.css'

/** The side of a slot, in rem. */
const SLOT_SIZE = 3.6

export interface FixedGridProps {
  children?: ReactNode
  columns: number
  rows: number
}

/** A block with room for so many slots. */
export function FixedGrid({ children, columns, rows }: FixedGridProps) {
  const widthPX = useSizeInPixels(columns * SLOT_SIZE)
  const heightPX = useSizeInPixels(rows * SLOT_SIZE)
  return (
    <fast-div className={styles.grid} style={{ widthPX, heightPX }}>
      {children}
    </fast-div>
  )
}
