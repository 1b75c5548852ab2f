import { useRef, type ReactNode } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import { Reflection } from '../Reflection'
import { buttons } from './buttons'
import styles from './TitleBar.module.css'

export interface TitleBarProps {
  children?: ReactNode
  role?: InheritableRole
  /** Both sides keep their room when they are empty, so that the title stays in the middle. */
  left?: ReactNode
  right?: ReactNode
}

/** The strip at the head of dialogs and panes. */
export function TitleBar({ children, role = 'inherit', left, right }: TitleBarProps) {
  const header = useRef<HTMLDivElement>(null)
  const { background, text, shadow } = useSemanticColors(role)
  return (
    // Without a button it would be the first to take the focus of a dialog, and keep it.
    <Landmark containerRef={header} focusControlDisabled={!left && !right}>
      <div ref={header} className={clsx(styles.header, background.base, text.base)}>
        <Reflection effect="specular" />
        <div className={styles.left}>{left}</div>
        {children}
        <div className={styles.right}>{right}</div>
      </div>
      <div className={clsx(styles.headerShadow, shadow.base)} />
    </Landmark>
  )
}

TitleBar.Buttons = buttons
