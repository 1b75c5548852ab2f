import { useNarrateText } from '@pallix/narrator'
import { TextFieldValidationResult } from '@pallix/ui'
import { spendPress } from '@pallix/gamepad-visual'

export interface NumberCheckOptions {
  /** Takes the place of what is no number. */
  fallback: number
  max: number
  /** Said when the text was no whole number. */
  invalidText: string
  /** Said when the number was too large. */
  outOfRangeText: string
}

/** Corrects a whole number when the player leaves its text field, and says why. */
export function useNumberCheck({ fallback, max, invalidText, outOfRangeText }: NumberCheckOptions) {
  const { narrateText } = useNarrateText({ interruptible: false })
  return (text: string, setText: (text: string) => void) => {
    const isNumber = /^[0-9]+$/.test(text)
    if (isNumber && Number(text) <= max) return TextFieldValidationResult.VALID
    narrateText(isNumber ? outOfRangeText : invalidText)
    setText(String(isNumber ? max : fallback))
    // A press that has ended the editing would save, or play with, what the player hasn't seen yet.
    spendPress()
    return TextFieldValidationResult.INVALID
  }
}
