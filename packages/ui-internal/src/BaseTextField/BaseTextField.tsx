import { ButtonType, Landmark, LandmarkShortcut } from '@pallix/gamepad-visual'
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
import {
  Mount,
  NO_VALUE,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  usePropMap,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { useCallback, useRef, type RefObject } from 'react'
import styles from './BaseTextField.module.css'
import type { TextEntryCallbacks } from './createTextEntry'
import { getPlaceholderIcon, type PlaceholderIcon } from './placeholderIcon'
import { useTextEntry } from './useTextEntry'

export interface BaseTextFieldProps
  extends
    TextEntryCallbacks,
    Pick<InteractivePrimitiveProps, 'narrationText' | 'gamepadAlias' | 'onDown' | 'data-testid'> {
  /** The owner's copy of the text, which the game edits in place. */
  value?: FacetProp<string | undefined>
  disabled?: FacetProp<boolean | undefined>
  /** Spoken when editing begins; the placeholder, if not given. */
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
  onDown,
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
  const name = usePropMap((label, placeholder) => label || placeholder, [], [label, placeholder])
  const { t, input, isEditing, ...entry } = useTextEntry(callbacks, value, name, isDisabled)
  const wrapper = useRef<Element>(null)
  const colors = useSemanticColors(role)
  const override = useInputStateOverride()
  const isMultiline = rows > 1

  const deselect = useFacetMap(
    (isEditing) => ({
      button: ButtonType.B,
      inputLegend: t('.deselect'),
      disabled: !isEditing,
    }),
    [t],
    [isEditing],
  )
  const focusedClass = useFacetMap(
    (isEditing) => (override?.focused || !isEditing ? focusClass : ''),
    [override],
    [isEditing],
  )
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
  const inputType = usePropMap((isNumber) => (isNumber ? 'number' : 'text'), [], [isNumber])
  const isPlaceholderHidden = usePropMap(
    (value, isEditing) => Boolean(value) || isEditing,
    [],
    [value, isEditing],
  )
  // Edits are read aloud one by one, and an owner who answers late must not talk over them.
  const narrationAtRest = useFacetMap(
    (text, isEditing) => (isEditing ? NO_VALUE : text),
    [],
    [useFacetWrap(narrationText), isEditing],
  )
  const hasValue = usePropMap(Boolean, [], [value])
  const shownValue = usePropMap((value) => value ?? '', [], [value])

  // Directions stay inside while the text is edited.
  const leaveDownwards = useCallback(
    () => isEditing.get() !== true && onDown?.() === true,
    [isEditing, onDown],
  )

  /** A press beside the text, as on the cross, would take the keyboard from whoever is typing. */
  const keepKeyboard = (event: MouseEvent) => {
    if (isEditing.get() === true && event.target !== input.current) event.preventDefault()
  }

  const fieldProps = {
    narrationText,
    gamepadAlias,
    onDown: leaveDownwards,
    'data-testid': testId,
    onFocusChanged: entry.onSelectedChange,
    onClick: entry.startEditing,
  }
  const inputProps = { ...entry.elementHandlers, className: inputClasses, maxLength }
  const underText = (
    <>
      <div className={clsx(hasShadow && [styles.shadow, colors.shadow.interactive])} />
      <Placeholder
        icon={placeholderIcon}
        isHidden={isPlaceholderHidden}
        isDisabled={isDisabled}
        role={role}
      >
        {placeholder}
      </Placeholder>
    </>
  )

  return (
    // A landmark with nothing to focus inside would take the focus itself.
    <Landmark containerRef={wrapper} shouldBindFocus={isEditing} disabled={isDisabled}>
      <div ref={wrapper} className={styles.field} onMouseDown={keepKeyboard}>
        <LandmarkShortcut options={deselect} onClick={entry.dismiss} />
        {isDisabled ? (
          <InteractivePrimitive
            key="disabled"
            {...fieldProps}
            disabled
            inputLegend={false}
            className={clsx(styles.field, colors.background.interactive)}
          >
            {underText}
            {/* As high as the text area, or all below would move. */}
            <fast-div className={inputClasses} style={{ minHeight: `${2.8 + 2 * rows}rem` }}>
              <EllipsisPrimitive>{shownValue}</EllipsisPrimitive>
            </fast-div>
          </InteractivePrimitive>
        ) : (
          <InteractivePrimitive
            key="enabled"
            {...fieldProps}
            narrationText={narrationAtRest}
            inputLegend={t('.select')}
            className={clsx(styles.field, colors.background.base, colors.background.disable)}
            classNameFocused={focusedClass}
            onHoverChanged={onHover}
            readAgainOn={isEditing}
          >
            {underText}
            {isMultiline ? (
              <fast-textarea
                {...inputProps}
                ref={input as RefObject<HTMLTextAreaElement>}
                rows={rows}
              />
            ) : (
              <fast-input
                {...inputProps}
                ref={input as RefObject<HTMLInputElement>}
                type={inputType}
              />
            )}
            <Focus role={role} withoutBorders />
            {showClearOptionWhenValueExists && (
              <Mount when={hasValue}>
                <ClearButton role={role} isEditing={isEditing} onClick={onClear} />
              </Mount>
            )}
          </InteractivePrimitive>
        )}
      </div>
    </Landmark>
  )
}

interface PlaceholderProps {
  children: FacetProp<string>
  icon?: PlaceholderIcon
  isHidden: FacetProp<boolean>
  isDisabled: boolean
  role: InheritableRole
}

/** Stands where the text will be. */
function Placeholder({ children, icon, isHidden, isDisabled, role }: PlaceholderProps) {
  const { text } = useSemanticColors(role)
  const { dimmest } = useSemanticVariants()
  const Icon = icon === undefined ? undefined : getPlaceholderIcon(icon)
  return (
    <fast-div
      className={clsx(
        styles.placeholder,
        styles.text,
        text.interactive,
        // The colour of disabled text is pale enough.
        !isDisabled && dimmest,
      )}
      style={{ display: usePropMap((isHidden) => (isHidden ? 'none' : 'flex'), [], [isHidden]) }}
    >
      {Icon && (
        <div className={styles.placeholderIcon}>
          <Icon />
        </div>
      )}
      <EllipsisPrimitive>{children}</EllipsisPrimitive>
    </fast-div>
  )
}

interface ClearButtonProps {
  role: InheritableRole
  isEditing: FacetProp<boolean>
  onClick?: () => void
}

function ClearButton({ role, isEditing, onClick }: ClearButtonProps) {
  return (
    <InteractivePrimitive
      // With the focus it would take the keyboard, too.
      nonFocusable={isEditing}
      narrationText={false}
      inputLegend=""
      onClick={onClick}
      className={styles.clear}
      classNameFocused={styles.clearFocused}
    >
      <IconCrossWhite />
      <Outline role={role} className={styles.clearOutline} />
    </InteractivePrimitive>
  )
}
