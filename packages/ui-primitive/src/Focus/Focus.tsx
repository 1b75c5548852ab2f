import { useFacetUnwrap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Focus.module.css'
import { Outline, type OutlineProps } from './Outline'

/** The `classNameFocused` of an item whose `Focus` is to show while it holds focus. */
export const focusClass = styles.focused

export interface FocusProps extends OutlineProps {
  disabled?: FacetProp<boolean | undefined>
}

/** An outline that is there unless it is disabled. */
export function DynamicFocus({ disabled, ...props }: FocusProps) {
  return useFacetUnwrap(disabled) === true ? null : <Outline {...props} />
}

/** The mark of the item that keys and gamepad act on; it shows inside an element with `focusClass`. */
export function Focus({ disabled, className, ...props }: FocusProps) {
  const classes = clsx(styles.focus, className)
  return disabled === undefined ? (
    <Outline {...props} className={classes} />
  ) : (
    <DynamicFocus {...props} className={classes} disabled={disabled} />
  )
}
