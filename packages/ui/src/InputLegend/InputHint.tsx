/*
 * Shows the picture of a gamepad button or a keyboard key with a label beside it. The same content
 * goes into a plain element or, when there is an onClick, into a pressable one. Hiding works
 * through a class, so a hint stays mounted while its facet changes.
 */
import type { ButtonType, KeyboardKey } from '@pallix/gamepad-visual'
import { useSemanticComponentTokens } from '@pallix/semantic-tokens'
import { InteractivePrimitive, type InteractiveProps } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { ButtonIcon } from '../ButtonIcon'
import styles from './InputLegend.module.css'

/**
 * Each side forbids the other's property, so a hint has exactly one picture, and the check on
 * `button` below tells TypeScript which one.
 */
type Glyph =
  | { button: FacetProp<ButtonType>; keyCode?: undefined }
  | { keyCode: FacetProp<KeyboardKey>; button?: undefined }

export type InputHintProps = Glyph &
  Pick<InteractiveProps, 'onHoverChanged' | 'onClick'> & {
    label: FacetProp<string>
    hidden?: FacetProp<boolean>
  }

/** A button or a key, and what it does. With `onClick`, mouse and finger can press it too. */
export function InputHint({
  label,
  hidden = false,
  onClick,
  onHoverChanged,
  ...glyph
}: InputHintProps) {
  const { inputHint } = useSemanticComponentTokens('inputLegend', 'inherit')
  // `hidden` may be a facet, so the class is mapped from it and changes without a render.
  const className = usePropMap(
    (hidden) => clsx(styles.hint, inputHint.interactive, hidden && styles.hidden),
    [inputHint],
    [hidden],
  )
  const content = (
    <>
      <div className={styles.key}>
        {glyph.button !== undefined ? (
          <ButtonIcon.Gamepad button={glyph.button} />
        ) : (
          <ButtonIcon.Keyboard keyCode={glyph.keyCode} />
        )}
      </div>
      <div className={styles.gutter} />
      <fast-text text={label} />
    </>
  )
  // Without onClick there is nothing to press, and onHoverChanged is not used either.
  if (!onClick) return <fast-div className={className}>{content}</fast-div>
  // Open to the pointer but kept out of focus navigation: the gamepad uses the real button that
  // the hint depicts.
  return (
    <InteractivePrimitive
      nonFocusable
      gamepadIndex={0}
      className={className}
      classNameHovered={styles.hovered}
      classNamePressed={styles.pressed}
      narrationText={label}
      inputLegend={label}
      onHoverChanged={onHoverChanged}
      onClick={onClick}
    >
      {content}
    </InteractivePrimitive>
  )
}
