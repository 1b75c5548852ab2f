import { clsx } from 'clsx'
import styles from './Focus.module.css'
import { Outline, type OutlineProps } from './Outline'

/** The `classNameFocused` of an item whose `Focus` is to show while it holds focus. */
export const focusClass = styles.focused

/**
 * The mark of the item that keys and gamepad act on; it shows inside an element with `focusClass`.
 * An item that is disabled while it holds focus keeps it: the player is still there.
 */
export const Focus = ({ className, ...props }: OutlineProps) => (
  <Outline {...props} className={clsx(styles.focus, className)} />
)
