import { useLocalization } from '@pallix/localization'
import { BaseTextField, type BaseTextFieldProps } from '@pallix/ui-internal'
import type { FacetProp } from '@pallix/vessa'
import type { ReactNode } from 'react'
import styles from './Field.module.css'
import { useDisabledNarration, useNarration } from './narration'
import { TextFieldWrapper } from './TextFieldWrapper'
import { useValidation, type TextFieldValidator } from './validation'

export interface TextFieldProps extends Pick<
  BaseTextFieldProps,
  'value' | 'onChange' | 'disabled' | 'maxLength' | 'rows' | 'isNumber' | 'gamepadAlias'
> {
  /** Called when the player leaves the field; it may refuse or correct the text. */
  onBlur?: TextFieldValidator
  label?: FacetProp<string>
  /** Its name for those who listen, where no label is drawn. */
  spokenLabel?: FacetProp<string>
  description?: FacetProp<string>
  placeholder?: string
  /** Spoken last while the field is disabled, such as how to enable it. */
  disabledNarrationSuffix?: FacetProp<string>
  focusGridIndex?: number
  transparent?: FacetProp<boolean | undefined>
}

interface FieldProps extends TextFieldProps {
  /** Disables the text alone; `disabled` is for the whole field. */
  textDisabled?: FacetProp<boolean | undefined>
  /** Said in place of the description. */
  spokenDescription?: FacetProp<string>
  /** Spoken last while the text can be changed. */
  hint?: FacetProp<string>
  /** Stands beside the text. */
  children?: ReactNode
}

/** What all text fields have in common. */
export function Field({
  value,
  label,
  spokenLabel = label,
  description = '',
  spokenDescription = description,
  hint,
  placeholder,
  disabled = false,
  textDisabled = disabled,
  disabledNarrationSuffix,
  focusGridIndex,
  transparent,
  onBlur,
  children,
  ...props
}: FieldProps) {
  const { t } = useLocalization('TextField')
  const text = (
    <BaseTextField
      {...props}
      {...useValidation(onBlur)}
      value={value}
      label={spokenLabel}
      placeholder={placeholder}
      disabled={textDisabled}
      narrationText={useNarration(t, spokenLabel, value, spokenDescription, placeholder, hint)}
    />
  )
  return (
    <TextFieldWrapper
      label={label}
      description={description}
      disabled={disabled}
      disabledNarrationText={useDisabledNarration(
        t,
        spokenLabel,
        value,
        spokenDescription,
        placeholder,
        disabledNarrationSuffix,
      )}
      focusGridIndex={focusGridIndex}
      transparent={transparent}
    >
      {children ? (
        <div className={styles.row}>
          <div className={styles.text}>{text}</div>
          {children}
        </div>
      ) : (
        text
      )}
    </TextFieldWrapper>
  )
}
