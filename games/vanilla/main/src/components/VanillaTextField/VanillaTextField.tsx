/*
 * Puts a check on leaving around both kinds of text field. The three check props are taken out and
 * handed to useTextCheck, which gives back a validate function for the field's onBlur and a
 * warning. When validate refuses a text it shows the warning, and the dialog is mounted until the
 * player closes it.
 */
import { TextField, type TextFieldProps } from '@pallix/ui'
import { Mount } from '@pallix/vessa'
import type { ComponentProps } from 'react'
import { ProfanityWarningModal } from './ProfanityWarningModal'
import { useTextCheck, type TextCheckProps } from './textCheck'

/**
 * The onBlur of the plain field is dropped because the one in TextCheckProps has another
 * signature: it also gets the profanity check as its third argument.
 */
export type VanillaTextFieldProps = Omit<TextFieldProps, 'onBlur'> & TextCheckProps

/** The text field of the menu's screens: other players may read what is entered here. */
export function VanillaTextField({
  onBlur,
  filterProfanity,
  clearOnProfanity,
  ...props
}: VanillaTextFieldProps) {
  const { validate, warning } = useTextCheck({ onBlur, filterProfanity, clearOnProfanity })
  return (
    <>
      <TextField {...props} onBlur={validate} />
      <Mount when={warning.isVisible}>
        <ProfanityWarningModal.Component onClose={warning.hide} />
      </Mount>
    </>
  )
}

// Works ahead of the declaration below because function declarations are hoisted; as a const arrow
// function it would throw when the module loads.
VanillaTextField.WithButton = VanillaTextFieldWithButton

export type VanillaTextFieldWithButtonProps = Omit<
  ComponentProps<typeof TextField.WithButton>,
  'onBlur'
> &
  TextCheckProps

/** The same with a button beside the text. */
export function VanillaTextFieldWithButton({
  onBlur,
  filterProfanity,
  clearOnProfanity,
  buttonVariant = 'secondary',
  ...props
}: VanillaTextFieldWithButtonProps) {
  const { validate, warning } = useTextCheck({ onBlur, filterProfanity, clearOnProfanity })
  return (
    <>
      <TextField.WithButton {...props} buttonVariant={buttonVariant} onBlur={validate} />
      <Mount when={warning.isVisible}>
        <ProfanityWarningModal.Component onClose={warning.hide} />
      </Mount>
    </>
  )
}
