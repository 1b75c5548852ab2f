import { TextFieldValidationResult, type TextFieldValidator } from '@pallix/ui'
import { spendPress } from '@pallix/gamepad-visual'
import { NO_VALUE, useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { profanityFilterFacet, type ProfanityFilterFacet } from '@vanilla/engine'
import { ProfanityWarningModal } from './ProfanityWarningModal'

export const checkProfanity = (filter: ProfanityFilterFacet, text: string): boolean =>
  filter.isProfanityInString(text)

type SetText = (text: string) => void

export interface TextCheckProps {
  /** The field's own check, when the player leaves it. With one there is no other. */
  onBlur?: (
    text: string,
    setText: SetText,
    checkText: typeof checkProfanity,
  ) => TextFieldValidationResult | void
  /** Refuses texts that the game's filter finds profane. */
  filterProfanity?: boolean
  /** Takes a refused text out of the field. */
  clearOnProfanity?: boolean
}

/** The check against profanity, and the dialog that tells of a hit. */
export function useOnBlurDefaultHandler(clearOnProfanity: boolean) {
  const warning = ProfanityWarningModal.useModal()
  const { show } = warning
  const check = useFacetCallback(
    (filter) => (text: string, setText: SetText) => {
      if (!checkProfanity(filter, text)) return TextFieldValidationResult.VALID
      if (clearOnProfanity) setText('')
      show()
      spendPress()
      return TextFieldValidationResult.INVALID
    },
    [clearOnProfanity, show],
    [useSharedFacet(profanityFilterFacet)],
  )
  return [check, warning] as const
}

/** What a field does when the player leaves it, and the dialog that this can bring up. */
export function useTextCheck({
  onBlur,
  filterProfanity = false,
  clearOnProfanity = true,
}: TextCheckProps) {
  const [checkForProfanity, warning] = useOnBlurDefaultHandler(clearOnProfanity)
  const validate: TextFieldValidator = (text, setText) => {
    if (onBlur) return onBlur(text, setText, checkProfanity)
    const result = filterProfanity ? checkForProfanity(text, setText) : undefined
    return result === NO_VALUE ? undefined : result
  }
  return { validate, warning }
}
