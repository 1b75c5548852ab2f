/*
 * Draws a small dimmed label above a dividing line, both in the same role. The label sits in a
 * plain menu item, so it keeps the menu's side inset, and its box is drawn even when no label is
 * given.
 */
import type { ReactNode } from 'react'
import { useSemanticVariants, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { Divider } from '../Divider'
import { SideMenuItem } from './Item'
import styles from './SideMenu.module.css'

export interface SideMenuDividerProps {
  label?: ReactNode
  role?: InheritableRole
}

/** Begins another part of the menu, and names it. */
export function SideMenuDivider({ label, role = 'inherit' }: SideMenuDividerProps) {
  return (
    <>
      <div className={styles.dividerLabel}>
        <SideMenuItem>
          <Typography type="captionShort" role={role} variant={useSemanticVariants().dimmer}>
            {label}
          </Typography>
        </SideMenuItem>
      </div>
      <Divider role={role} />
    </>
  )
}
