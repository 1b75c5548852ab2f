import type { ReactNode } from 'react'
import { FocusGroup } from '@pallix/gamepad-visual'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Reflection } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import styles from './Modal.module.css'

export interface ModalButtonsProps {
  children?: ReactNode
  /** Side by side; give the buttons `horizontal` too, to share the row evenly. */
  horizontal?: boolean
  role?: InheritableRole
  /** Stands above the buttons, such as a `Modal.Checkbox`. */
  header?: ReactNode
}

/** The ways out of the dialog. */
export function ModalButtons({
  children,
  horizontal = false,
  role = 'inherit',
  header,
}: ModalButtonsProps) {
  const { background } = useSemanticColors(role)
  return (
    <FocusGroup>
      {header}
      <div className={clsx(styles.buttons, horizontal && styles.horizontal, background.base)}>
        <Reflection role={role} effect="bevel" left={false} right={false} />
        {children}
      </div>
    </FocusGroup>
  )
}
