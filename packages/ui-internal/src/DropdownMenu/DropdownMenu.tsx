import { Landmark } from '@pallix/gamepad-visual'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticVariants,
  type Role,
} from '@pallix/semantic-tokens'
import type { FacetProp, StyleProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useRef, type ReactNode } from 'react'
import { ScrollView } from '../ScrollView'
import styles from './DropdownMenu.module.css'

export interface DropdownMenuProps {
  children?: ReactNode
  /** Nothing in a disabled menu takes focus. An enabled one keeps the focus in. */
  disabled?: FacetProp<boolean | undefined>
  /** Stands below the list and does not scroll with it. */
  footer?: ReactNode
  /** The role of the frame. */
  menuRole?: Role
  /** The role that the rows inherit. */
  itemRole?: Role
  style?: StyleProp
}

/** A framed list of rows that scrolls when it is long, and holds the focus while it is open. */
export function DropdownMenu({
  children,
  disabled,
  footer,
  menuRole = 'secondary',
  itemRole = 'neutral60',
  style,
}: DropdownMenuProps) {
  const menuRef = useRef<HTMLDivElement>(null)
  const colors = useSemanticColors()
  const { dimmest } = useSemanticVariants()
  return (
    <Landmark containerRef={menuRef} disabled={disabled} shouldBindFocus>
      <fast-div
        ref={menuRef}
        className={styles.menu}
        style={{ ...style, marginTop: 'var(--base1Scale)' }}
      >
        <ScrollView scrollbarClassName={clsx(styles.scrollbar, colors.neutral.background.base)}>
          <div className={clsx(styles.list, colors[menuRole].border.base)}>
            <div className={clsx(styles.rows, colors[itemRole].border.base, dimmest)}>
              <SemanticRoleProvider role={itemRole}>{children}</SemanticRoleProvider>
            </div>
          </div>
        </ScrollView>
        {footer}
      </fast-div>
    </Landmark>
  )
}
