/*
 * Turns a key code into a class and a text that complement each other: where PCImages has a
 * picture the text stays empty, and where it has none the box class goes with the character.
 */
import { clsx } from 'clsx'
import type { KeyboardKey } from '@pallix/gamepad-visual'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import type { ButtonIconTheme } from './ButtonIconGamepad'
import styles from './ButtonIconKeyboard.module.css'
import { PCImages, SIZE_KEYS } from './PCImages'

export interface ButtonIconKeyboardProps {
  keyCode: FacetProp<KeyboardKey>
  theme?: ButtonIconTheme
}

/** A key or a mouse button. A key without a picture shows its character in a box. */
export function ButtonIconKeyboard({ keyCode, theme = 'light' }: ButtonIconKeyboardProps) {
  const className = usePropMap(
    (keyCode) => {
      const glyph = PCImages[keyCode]
      if (!glyph) return styles.ButtonIconKeyboard
      // The theme 'small' leads to code -3 and so to styles.small, while 'light' adds no class.
      return clsx(glyph, theme !== 'light' && PCImages[SIZE_KEYS[theme]])
    },
    [theme],
    [keyCode],
  )
  const text = usePropMap(
    (keyCode) => (PCImages[keyCode] ? '' : String.fromCharCode(keyCode)),
    [],
    [keyCode],
  )
  return (
    <fast-div className={className}>
      <fast-text text={text} />
    </fast-div>
  )
}
