import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './ListItem.module.css'

export interface ListItemCellProps {
  children?: ReactNode
  direction?: 'column' | 'row'
  align?: 'start' | 'center' | 'end'
  /** While true the cell takes no room. */
  hide?: FacetProp<boolean | undefined>
}

/** A small part of a row beside its texts, such as a state or a date. */
export function ListItemCell({
  children,
  direction = 'column',
  align = 'end',
  hide,
}: ListItemCellProps) {
  return (
    <fast-div
      className={usePropMap(
        (isHidden) =>
          clsx(
            styles.cell,
            styles[`${direction}Cell`],
            styles[align],
            isHidden === true && styles.hidden,
          ),
        [direction, align],
        [hide],
      )}
    >
      {children}
    </fast-div>
  )
}
