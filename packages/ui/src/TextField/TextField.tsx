import { useLocalization } from '@pallix/localization'
import { BaseTextField, type BaseTextFieldProps } from '@pallix/ui-internal'
import type { FacetProp } from '@pallix/vessa'
import { useDisabledNarration, useNarration } from './narration'
import { TextFieldWithButton } from './TextFieldWithButton'
import { TextFieldWrapper } from './TextFieldWrapper'
import { TextFieldValidationResult, useValidation, type TextFieldValidator } from './validation'

export interface TextFieldProps extends Pick<
  BaseTextFieldProps,
  'value' | 'onChange' | 'disabled' | 'maxLength' | 'rows' | 'isNumber' | 'gamepadAlias'
> {
  /** Called when the player leaves the field; it may refuse or correct the text. */
  onBlur?: TextFieldValidator
  label?: FacetProp<string>
  description?: FacetProp<string>
  placeholder?: string
  /** Spoken last while the field is disabled, such as how to enable it. */
  disabledNarrationSuffix?: FacetProp<string>
  focusGridIndex?: number
  transparent?: FacetProp<boolean | undefined>
}

/** A text that the player enters, with its name above and what to know about it below. */
export function TextField({
  value,
  label,
  description = '',
  placeholder,
  disabled = false,
  disabledNarrationSuffix,
  focusGridIndex,
  transparent,
  onBlur,
  ...props
}: TextFieldProps) {
  const { t } = useLocalization('TextField')
  return (
    <TextFieldWrapper
      label={label}
      description={description}
      disabled={disabled}
      disabledNarrationText={useDisabledNarration(
        t,
        label,
        value,
        description,
        placeholder,
        disabledNarrationSuffix,
      )}
      focusGridIndex={focusGridIndex}
      transparent={transparent}
    >
      <BaseTextField
        {...props}
        {...useValidation(onBlur)}
        value={value}
        label={label}
        placeholder={placeholder}
        disabled={disabled}
        narrationText={useNarration(t, label, value, description, placeholder)}
      />
    </TextFieldWrapper>
  )
}

TextField.WithButton = TextFieldWithButton
TextField.ValidationResult = TextFieldValidationResult
