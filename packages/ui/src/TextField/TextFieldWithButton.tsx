/*
 * Draws the shared `Field` with a gap and a `Button` as its children, and works out which of the
 * two is disabled and what is spoken. `disabled` is combined with `textDisabled` for the text and
 * with `buttonDisabled` for the button, both times through `either`. The spoken description is the
 * visible one followed by a navigation hint, so listeners learn of the button while the drawn
 * description stays as it was given.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { Button, type ButtonProps, type ButtonVariant } from '../Button'
import { Field, type TextFieldProps } from './Field'
import styles from './TextFieldWithButton.module.css'

/**
 * Props that the component does not take out by name, such as `label`, reach `Field` unchanged.
 */
export interface TextFieldWithButtonProps extends Omit<TextFieldProps, 'transparent'> {
  /** Disables only the text; `disabled` is for both. */
  textDisabled?: FacetProp<boolean | undefined>
  buttonText?: FacetProp<string>
  /**
   * The type promises no arguments, so an owner that needs the text here has to keep it itself.
   */
  buttonOnClick?: () => void
  buttonInputLegend?: string
  buttonGamepadAlias?: string
  /** Disables only the button. */
  buttonDisabled?: FacetProp<boolean | undefined>
  buttonVariant?: ButtonVariant
  /** Spoken last for the button. */
  buttonNarrationHint?: FacetProp<string>
  /** Spoken last for the text while the button is disabled. */
  buttonDisabledNarrationHint?: FacetProp<string>
  soundEffectButtonPressed?: ButtonProps['soundEffectPressed']
  buttonWaitsToBeRead?: ButtonProps['waitsToBeRead']
}

/** A text field with a button beside it that acts on the text. */
export function TextFieldWithButton({
  description = '',
  disabled = false,
  textDisabled = false,
  buttonText,
  buttonOnClick,
  buttonInputLegend = '',
  buttonGamepadAlias,
  buttonDisabled = false,
  buttonVariant,
  buttonNarrationHint,
  buttonDisabledNarrationHint = '',
  soundEffectButtonPressed,
  buttonWaitsToBeRead,
  ...props
}: TextFieldWithButtonProps) {
  const { t } = useLocalization('TextFieldWithButton')
  return (
    <Field
      {...props}
      description={description}
      spokenDescription={usePropMap(
        (description) => [description, t('.navigationHint')].join(NARRATION_SEPARATOR),
        [t],
        [description],
      )}
      hint={usePropMap(
        (isDisabled, hint) => (isDisabled ? hint : ''),
        [],
        [buttonDisabled, buttonDisabledNarrationHint],
      )}
      disabled={disabled}
      textDisabled={usePropMap(either, [], [textDisabled, disabled])}
    >
      <Spacing size={2} />
      <div className={styles.button}>
        <Button
          linebreak
          gamepadIndex={1}
          gamepadAlias={buttonGamepadAlias}
          inputLegend={buttonInputLegend}
          disabled={usePropMap(either, [], [buttonDisabled, disabled])}
          onClick={buttonOnClick}
          soundEffectPressed={soundEffectButtonPressed}
          waitsToBeRead={buttonWaitsToBeRead}
          narrationSuffix={buttonNarrationHint}
          variant={buttonVariant}
        >
          {buttonText}
        </Button>
      </div>
    </Field>
  )
}

/**
 * Compares with `true`, so an undefined prop counts as not disabled: undefined and true give true,
 * undefined and false give false. It stands at module level and so stays the same function in each
 * render, which fits the empty dependency lists of the mappings that use it.
 */
const either = (one: boolean | undefined, other: boolean | undefined) =>
  one === true || other === true
