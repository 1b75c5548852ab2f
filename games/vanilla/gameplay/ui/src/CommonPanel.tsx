/*
 * Draws a centred panel in neutral colours, sized by the window's breakpoint, and sets the neutral
 * role for its children.
 */
import { useWindowBreakpoint } from '@pallix/scaling'
import { SemanticRoleProvider, useSemanticColors } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './CommonPanel.module.css'

/** The ground of a container's screen, in the middle of the page. */
export function CommonPanel({ children }: { children?: ReactNode }) {
  // Every breakpoint other than narrow gets the desktop style.
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // The role is named here too, because this hook runs outside the provider rendered below.
  const { background, border, text } = useSemanticColors('neutral')
  return (
    <SemanticRoleProvider role="neutral">
      <div
        className={clsx(
          styles.panel,
          isNarrow ? styles.narrow : styles.desktop,
          background.base,
          border.base,
          text.base,
        )}
      >
        {children}
      </div>
    </SemanticRoleProvider>
  )
}
