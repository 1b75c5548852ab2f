import type { SetValue } from '@pallix/ui-internal'
import { useAnimation } from './useAnimation'

export enum TextFieldValidationResult {
  VALID,
  /** Shakes the field. */
  INVALID,
}

/** Judges the text when the player leaves the field, and can put another in its place. */
export type TextFieldValidator = (
  text: string,
  setValue: SetValue,
) => TextFieldValidationResult | void

/** Gives the text element its class, and what to call when editing ends. */
export function useValidation(validate: TextFieldValidator | undefined) {
  const [shake, className] = useAnimation()
  const onBlur = (text: string, setValue: SetValue) => {
    if (validate?.(text, setValue) === TextFieldValidationResult.INVALID) shake()
  }
  return { className, onBlur }
}
