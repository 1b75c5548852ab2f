import type { ReactNode } from 'react'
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
  return (
    <div className={clsx(styles.overlay, overlay.base)} onClick={onClick}>
      <div className={styles.middle}>
        {children}
        <InputLegend.Space />
      </div>
    </div>
  )
}
