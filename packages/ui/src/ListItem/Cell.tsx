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
  const classes = clsx(styles.cell, styles[`${direction}Cell`], styles[align])
  return hide === undefined ? (
    <div className={classes}>{children}</div>
  ) : (
    <HidableListItemCell className={classes} hide={hide}>
      {children}
    </HidableListItemCell>
  )
}

interface HidableListItemCellProps extends Pick<ListItemCellProps, 'children' | 'hide'> {
  className: string
}

function HidableListItemCell({ className, hide, children }: HidableListItemCellProps) {
  return (
    <fast-div
      className={usePropMap(
        (isHidden) => clsx(className, isHidden === true && styles.hidden),
        [className],
        [hide],
      )}
    >
      {children}
    </fast-div>
  )
}
