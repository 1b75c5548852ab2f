import { Field, type TextFieldProps } from './Field'
import { TextFieldWithButton } from './TextFieldWithButton'
import { TextFieldValidationResult } from './validation'

/** A text that the player enters, with its name above and what to know about it below. */
export const TextField = (props: TextFieldProps) => <Field {...props} />

TextField.WithButton = TextFieldWithButton
TextField.ValidationResult = TextFieldValidationResult
