import { useContext, type ReactNode } from 'react'
import { Typography } from '@pallix/typography'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { NarrowSideMenuContext } from './contexts'
import styles from './SideMenu.module.css'

/** The space that everything in the menu keeps from its sides. */
export const useSideInset = () =>
  useContext(NarrowSideMenuContext) ? styles.narrowInset : styles.wideInset

/** A place for anything that is no entry, such as a button or a picture. */
export function SideMenuItem({ children }: { children?: ReactNode }) {
  return <div className={clsx(styles.item, useSideInset())}>{children}</div>
}

/** The part of an entry that takes the width its side cells leave. */
export function SideMenuItemMain({ children }: { children?: ReactNode }) {
  return <div className={styles.main}>{children}</div>
}

/** The same for an entry that has only its name. */
export const SideMenuItemName = ({ children }: { children: FacetProp<string> }) => (
  <SideMenuItemMain>
    <Typography type="body">
      <EllipsisPrimitive mayWrap>{children}</EllipsisPrimitive>
    </Typography>
  </SideMenuItemMain>
)

export interface SideMenuItemCellProps {
  children?: ReactNode
  /** The side on which the cell keeps clear of its neighbour. */
  margin?: 'start' | 'end'
}

/** A small part at the side of an entry, such as an icon. */
export function SideMenuItemCell({ children, margin = 'end' }: SideMenuItemCellProps) {
  return (
    <div className={clsx(styles.cell, margin === 'end' ? styles.marginEnd : styles.marginStart)}>
      {children}
    </div>
  )
}
