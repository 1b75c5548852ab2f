import { useRef, type ReactNode } from 'react'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import { InputLegend } from '../InputLegend'
import styles from './Modal.module.css'

export interface OverlayProps {
  /** Called for a click beside the dialog. */
  onClick?: () => void
  role?: InheritableRole
  children?: ReactNode
}

/** Dims the page and holds a dialog in its middle, clear of the legend bar. */
export function Overlay({ onClick, role = 'inherit', children }: OverlayProps) {
  const { overlay } = useSemanticColors(role)
  // A press that begins in the dialog and ends beside it also makes a click out here.
  const pressed = useRef<EventTarget | null>(null)
  return (
    <div
      className={clsx(styles.overlay, overlay.base)}
      onMouseDown={({ target }: Event) => void (pressed.current = target)}
      onClick={({ target }: Event) => {
        if (pressed.current === null || pressed.current === target) onClick?.()
      }}
    >
      <div className={styles.middle}>
        {children}
        <InputLegend.Space />
      </div>
    </div>
  )
}
