import { useRef, type ReactNode } from 'react'
import { useSafeZone } from '@pallix/device-information'
import { pressBeside } from '@pallix/gamepad-visual'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import { InputLegend } from '../InputLegend'
import styles from './Modal.module.css'

export interface ModalOverlayProps {
  children?: ReactNode
  /** Called for a click beside the dialog. */
  onClick?: () => void
  role?: InheritableRole
}

/** Dims the page and holds a dialog in its middle, clear of the legend bar and of a television's upper edge. */
export function ModalOverlay({ children, onClick, role = 'inherit' }: ModalOverlayProps) {
  const { overlay } = useSemanticColors(role)
  const { top } = useSafeZone()
  // A press that begins in the dialog and ends beside it also makes a click out here.
  const pressed = useRef<EventTarget | null>(null)
  return (
    <div
      className={clsx(styles.overlay, overlay.base)}
      onMouseDown={({ target }: Event) => void (pressed.current = target)}
      onClick={(event: MouseEvent) => {
        const isPressedHere = pressed.current === null || pressed.current === event.target
        if (onClick && isPressedHere) pressBeside(event, onClick)
      }}
    >
      <div className={styles.middle} style={{ top: `${top}px` }}>
        {children}
        <InputLegend.Space />
      </div>
    </div>
  )
}
