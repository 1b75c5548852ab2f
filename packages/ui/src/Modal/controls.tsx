/*
 * Fits a spinner, a checkbox and a text field into the layout of a dialog by wrapping each in a
 * styled element.
 */
import { Spinner } from '@pallix/ui-primitive'
import { Checkbox, type CheckboxProps } from '../Checkbox'
import { TextField, type TextFieldProps } from '../TextField'
import styles from './Modal.module.css'

export function ModalSpinner() {
  return (
    <div className={styles.spinner}>
      <Spinner />
    </div>
  )
}

export interface ModalCheckboxProps extends Omit<CheckboxProps, 'gamepad' | 'small'> {
  gamepadIndex?: number
}

/**
 * The index and the small size come after the spread, so they win over whatever the props carry.
 */
export function ModalCheckbox({ gamepadIndex = 0, ...props }: ModalCheckboxProps) {
  return (
    <div className={styles.row}>
      <Checkbox {...props} gamepad={{ index: gamepadIndex }} small />
    </div>
  )
}

export function ModalTextField(props: TextFieldProps) {
  return (
    <div className={styles.row}>
      <TextField {...props} transparent />
    </div>
  )
}
