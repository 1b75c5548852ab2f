/*
 * Draws a bar with three slots in a row and its shadows beneath. One role colours the background
 * here and is also provided to whatever stands in the slots. The padding lies inside the coloured
 * box, so the background reaches the edges while the slots keep clear of them.
 */
import type { ReactNode, Ref } from 'react'
import type { SafeZone } from '@pallix/device-information'
import {
  SemanticRoleProvider,
  useSemanticColors,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Reflection } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import styles from './NavigationBarLayout.module.css'

export interface NavigationBarProps {
  left?: ReactNode
  center?: ReactNode
  right?: ReactNode
  /**
   * Top, right and left become padding in pixels. The bottom isn't used here; the layout applies
   * it to its content.
   */
  safeZone: SafeZone
  /** Receives the row of the three slots. */
  innerRef: Ref<HTMLDivElement>
  /** Colours the bar, and the buttons in it. */
  role?: InheritableRole
  showDropShadow?: boolean
}

export function NavigationBar({
  left,
  center,
  right,
  safeZone,
  innerRef,
  role = 'neutral20',
  showDropShadow = true,
}: NavigationBarProps) {
  // The role is passed in directly because this hook runs outside the provider rendered below,
  // which reaches only the components within it.
  const { background, shadow } = useSemanticColors(role)
  return (
    <SemanticRoleProvider role={role}>
      <div className={clsx(styles.bar, background.base)}>
        <div
          style={{
            paddingTop: `${safeZone.top}px`,
            paddingRight: `${safeZone.right}px`,
            paddingLeft: `${safeZone.left}px`,
          }}
        >
          <div ref={innerRef} className={styles.slots}>
            <div className={styles.side}>{left}</div>
            <div className={styles.center}>{center}</div>
            <div className={clsx(styles.side, styles.right)}>{right}</div>
          </div>
          <Reflection effect="specular" top={false} left={false} right={false} />
        </div>
        <div className={clsx(styles.shadow, shadow.base)} />
        {showDropShadow && (
          <div className={styles.dropShadow}>
            <Reflection effect="bevel" top={false} left={false} right={false} />
          </div>
        )}
      </div>
    </SemanticRoleProvider>
  )
}
