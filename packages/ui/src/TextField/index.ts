export type { TextFieldProps } from './Field'
export { TextField } from './TextField'
export { TextFieldValidationResult, type TextFieldValidator } from './validation'
