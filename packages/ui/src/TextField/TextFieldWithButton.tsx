import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { BaseTextField } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { Button, type ButtonProps, type ButtonVariant } from '../Button'
import { useDisabledNarration, useNarration } from './narration'
import type { TextFieldProps } from './TextField'
import styles from './TextFieldWithButton.module.css'
import { TextFieldWrapper } from './TextFieldWrapper'
import { useValidation } from './validation'

export interface TextFieldWithButtonProps extends Omit<TextFieldProps, 'transparent'> {
  /** Disables only the text; `disabled` is for both. */
  textDisabled?: FacetProp<boolean | undefined>
  buttonText?: FacetProp<string>
  buttonOnClick?: () => void
  buttonInputLegend?: string
  /** Disables only the button. */
  buttonDisabled?: FacetProp<boolean | undefined>
  buttonVariant?: ButtonVariant
  /** Spoken last for the button. */
  buttonNarrationHint?: FacetProp<string>
  /** Spoken last for the text while the button is disabled. */
  buttonDisabledNarrationHint?: FacetProp<string>
  soundEffectButtonPressed?: ButtonProps['soundEffectPressed']
}

/** A text field with a button beside it that acts on the text. */
export function TextFieldWithButton({
  value,
  label,
  description = '',
  placeholder,
  disabled = false,
  disabledNarrationSuffix,
  focusGridIndex,
  onBlur,
  textDisabled = false,
  buttonText,
  buttonOnClick,
  buttonInputLegend = '',
  buttonDisabled = false,
  buttonVariant,
  buttonNarrationHint,
  buttonDisabledNarrationHint = '',
  soundEffectButtonPressed,
  ...props
}: TextFieldWithButtonProps) {
  const { t } = useLocalization('TextField')
  const { t: tWithButton } = useLocalization('TextFieldWithButton')
  const spokenDescription = usePropMap(
    (description) => [description, tWithButton('.navigationHint')].join(NARRATION_SEPARATOR),
    [tWithButton],
    [description],
  )
  const disabledHint = usePropMap(
    (isDisabled, hint) => (isDisabled ? hint : ''),
    [],
    [buttonDisabled, buttonDisabledNarrationHint],
  )

  return (
    <TextFieldWrapper
      label={label}
      description={description}
      disabled={disabled}
      disabledNarrationText={useDisabledNarration(
        t,
        label,
        value,
        spokenDescription,
        placeholder,
        disabledNarrationSuffix,
      )}
      focusGridIndex={focusGridIndex}
    >
      <div className={styles.row}>
        <div className={styles.field}>
          <BaseTextField
            {...props}
            {...useValidation(onBlur)}
            value={value}
            label={label}
            placeholder={placeholder}
            disabled={usePropMap(either, [], [textDisabled, disabled])}
            narrationText={useNarration(
              t,
              label,
              value,
              spokenDescription,
              placeholder,
              disabledHint,
            )}
          />
        </div>
        <Spacing size={2} />
        <div className={styles.button}>
          <Button
            gamepadIndex={1}
            inputLegend={buttonInputLegend}
            disabled={usePropMap(either, [], [buttonDisabled, disabled])}
            onClick={buttonOnClick}
            soundEffectPressed={soundEffectButtonPressed}
            narrationSuffix={buttonNarrationHint}
            variant={buttonVariant}
          >
            {buttonText}
          </Button>
        </div>
      </div>
    </TextFieldWrapper>
  )
}

const either = (one: boolean | undefined, other: boolean | undefined) =>
  one === true || other === true
