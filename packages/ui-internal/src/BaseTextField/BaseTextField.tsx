import { ButtonType, Landmark, ParentShortcut } from '@pallix/gamepad-visual'
import {
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import {
  EllipsisPrimitive,
  Focus,
  focusClass,
  IconCrossWhite,
  InteractivePrimitive,
  Outline,
  useInputStateOverride,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetUnwrap, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useRef, type RefObject } from 'react'
import styles from './BaseTextField.module.css'
import type { TextEntryCallbacks } from './createTextEntry'
import { getPlaceholderIcon, type PlaceholderIcon } from './placeholderIcon'
import { useTextEntry } from './useTextEntry'

export interface BaseTextFieldProps
  extends
    TextEntryCallbacks,
    Pick<InteractivePrimitiveProps, 'narrationText' | 'gamepadAlias' | 'data-testid'> {
  /** The owner's copy of the text, which the game edits in place. */
  value?: FacetProp<string | undefined>
  disabled?: FacetProp<boolean | undefined>
  /** Spoken when editing begins. */
  label?: FacetProp<string>
  /** Classes for the element that holds the text. */
  className?: FacetProp<string | undefined>
  maxLength?: FacetProp<number | undefined>
  placeholder?: FacetProp<string>
  placeholderIcon?: PlaceholderIcon
  /** More than one makes it a text of several lines. */
  rows?: number
  isNumber?: FacetProp<boolean | undefined>
  hasShadow?: boolean
  role?: InheritableRole
  showClearOptionWhenValueExists?: boolean
  onClear?: () => void
  onHover?: (isHovered: boolean) => void
}

/**
 * The place where players enter text. A press on it begins the editing, which keeps directions and
 * shortcuts inside; B, or the end of the game's text entry, leaves it selected.
 */
export function BaseTextField({
  value,
  disabled = false,
  label = '',
  className,
  maxLength,
  narrationText,
  gamepadAlias,
  placeholder = '',
  placeholderIcon,
  rows = 1,
  isNumber = false,
  hasShadow = true,
  role = 'neutral80',
  showClearOptionWhenValueExists = false,
  onClear,
  onHover,
  'data-testid': testId,
  ...callbacks
}: BaseTextFieldProps) {
  const isDisabled = useFacetUnwrap(disabled) === true
  const { t, input, isEditing, ...entry } = useTextEntry(callbacks, value, label, isDisabled)
  const wrapper = useRef<Element>(null)
  const colors = useSemanticColors(role)
  const { dimmest } = useSemanticVariants()
  const override = useInputStateOverride()
  const isMultiline = rows > 1

  const inputClasses = usePropMap(
    (className, isEditing) =>
      clsx(
        styles.input,
        styles.text,
        colors.border.interactive,
        colors.text.interactive,
        colors.caret.base,
        className,
        // The frame of the text takes over from the outline around the field.
        (override?.focused || isEditing) && colors.outline.base,
        isDisabled && styles.disabled,
        isMultiline && styles.textArea,
      ),
    [colors, override, isDisabled, isMultiline],
    [className, isEditing],
  )
  const focusedClass = useFacetMap(
    (isEditing) => (override?.focused || !isEditing ? focusClass : ''),
    [override],
    [isEditing],
  )
  const deselect = useFacetMap(
    (isEditing) => ({
      button: ButtonType.B,
      inputLegend: t('.deselect'),
      disabled: !isEditing,
    }),
    [t],
    [isEditing],
  )
  const inputType = usePropMap((isNumber) => (isNumber ? 'number' : 'text'), [], [isNumber])
  const placeholderDisplay = usePropMap(
    (value, isEditing) => (value || isEditing ? 'none' : 'flex'),
    [],
    [value, isEditing],
  )
  const hasValue = usePropMap(Boolean, [], [value])
  const shownValue = usePropMap((value) => value ?? '', [], [value])

  const common = {
    narrationText,
    gamepadAlias,
    'data-testid': testId,
    onFocusChanged: entry.onSelectedChange,
    onClick: entry.startEditing,
  }
  const elementProps = {
    ...entry.elementHandlers,
    className: inputClasses,
    ...(maxLength !== undefined && { maxLength }),
  }
  const Icon = placeholderIcon === undefined ? undefined : getPlaceholderIcon(placeholderIcon)
  const underText = (
    <>
      <div className={clsx(hasShadow && [styles.shadow, colors.shadow.interactive])} />
      <fast-div
        className={clsx(styles.placeholder, styles.text, colors.text.interactive, dimmest)}
        style={{ display: placeholderDisplay }}
      >
        {Icon && (
          <div className={styles.placeholderIcon}>
            <Icon />
          </div>
        )}
        <EllipsisPrimitive>{placeholder}</EllipsisPrimitive>
      </fast-div>
    </>
  )

  return (
    // A landmark with nothing to focus inside would take the focus itself.
    <Landmark containerRef={wrapper} shouldBindFocus={isEditing} disabled={isDisabled}>
      <div ref={wrapper} className={styles.field}>
        <ParentShortcut options={deselect} onClick={entry.dismiss} />
        {isDisabled ? (
          <InteractivePrimitive
            key="disabled"
            {...common}
            disabled
            inputLegend={false}
            className={clsx(styles.field, colors.background.interactive)}
          >
            {underText}
            <fast-div className={inputClasses}>
              <EllipsisPrimitive>{shownValue}</EllipsisPrimitive>
            </fast-div>
          </InteractivePrimitive>
        ) : (
          <InteractivePrimitive
            key="enabled"
            {...common}
            inputLegend={t('.select')}
            className={clsx(styles.field, colors.background.base, colors.background.disable)}
            classNameFocused={focusedClass}
            onHoverChanged={onHover}
            onPressChanged={entry.onPressChanged}
          >
            {underText}
            {isMultiline ? (
              <fast-textarea
                {...elementProps}
                ref={input as RefObject<HTMLTextAreaElement>}
                rows={rows}
              />
            ) : (
              <fast-input
                {...elementProps}
                ref={input as RefObject<HTMLInputElement>}
                type={inputType}
              />
            )}
            <Focus role={role} withoutBorders />
            {showClearOptionWhenValueExists && (
              <Mount when={hasValue}>
                <InteractivePrimitive
                  narrationText={false}
                  inputLegend=""
                  onClick={onClear}
                  className={styles.clear}
                  classNameFocused={styles.clearFocused}
                >
                  <IconCrossWhite />
                  <Outline role={role} className={styles.clearOutline} />
                </InteractivePrimitive>
              </Mount>
            )}
          </InteractivePrimitive>
        )}
      </div>
    </Landmark>
  )
}
