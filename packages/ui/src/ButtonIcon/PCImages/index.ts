/*
 * Maps key codes to ready strings of classes: a base class, the class of one picture and, for wide
 * keys and mouse buttons, a third. ButtonIconKeyboard looks codes up here and takes a missing
 * entry as the sign to show the character instead. Codes may share a picture, as UP and KEY_W both
 * show W. The size classes sit in the same table under negative codes.
 */
import { KeyboardKey } from '@pallix/gamepad-visual'
import styles from './PCImages.module.css'

/** Where the size classes stand among the keys: no key has these codes. */
export const SIZE_KEYS = { large: -2, small: -3 } as const

/**
 * The name has to be a class of the style sheet. A missing one would put the word undefined into
 * the string, which still counts as a picture and so keeps the character from showing.
 */
const plain = (picture: string) => `${styles.ButtonIconKeyboardKey} ${styles[picture]}`
/**
 * For 'Tab' this gives three classes: the base, Tab and the one for special keys.
 */
const wide = (picture: string) => `${plain(picture)} ${styles.ButtonIconKeyboardSpecialKey}`
const mouse = (picture: string) => `${plain(picture)} ${styles.ButtonIconKeyboardMouseButton}`

/** The classes of the glyphs of keys and mouse buttons, by key code. */
export const PCImages: { readonly [keyCode: number]: string | undefined } = {
  [KeyboardKey.TAB]: wide('Tab'),
  [KeyboardKey.ENTER]: wide('Enter'),
  [KeyboardKey.SHIFT]: wide('Shift'),
  [KeyboardKey.ESCAPE]: wide('ESC'),
  [KeyboardKey.SPACE]: wide('Space'),
  [KeyboardKey.CTRL]: wide('Ctrl'),
  [KeyboardKey.BRACKET_OPEN]: plain('BracketOpen'),
  [KeyboardKey.BRACKET_CLOSE]: plain('BracketClose'),
  [KeyboardKey.UP]: plain('W'),
  [KeyboardKey.RIGHT]: plain('D'),
  [KeyboardKey.DOWN]: plain('S'),
  [KeyboardKey.LEFT]: plain('A'),
  [KeyboardKey.KEY_0]: plain('Digit0'),
  [KeyboardKey.KEY_1]: plain('Digit1'),
  [KeyboardKey.KEY_2]: plain('Digit2'),
  [KeyboardKey.KEY_3]: plain('Digit3'),
  [KeyboardKey.KEY_4]: plain('Digit4'),
  [KeyboardKey.KEY_5]: plain('Digit5'),
  [KeyboardKey.KEY_6]: plain('Digit6'),
  [KeyboardKey.KEY_7]: plain('Digit7'),
  [KeyboardKey.KEY_8]: plain('Digit8'),
  [KeyboardKey.KEY_9]: plain('Digit9'),
  [KeyboardKey.KEY_A]: plain('A'),
  [KeyboardKey.KEY_C]: plain('C'),
  [KeyboardKey.KEY_D]: plain('D'),
  [KeyboardKey.KEY_E]: plain('E'),
  [KeyboardKey.KEY_F]: plain('F'),
  [KeyboardKey.KEY_M]: plain('M'),
  [KeyboardKey.KEY_Q]: plain('Q'),
  [KeyboardKey.KEY_R]: plain('R'),
  [KeyboardKey.KEY_S]: plain('S'),
  [KeyboardKey.KEY_V]: plain('V'),
  [KeyboardKey.KEY_W]: plain('W'),
  [KeyboardKey.KEY_X]: plain('X'),
  [KeyboardKey.KEY_Y]: plain('Y'),
  [KeyboardKey.KEY_Z]: plain('Z'),
  [KeyboardKey.KEY_T]: plain('placeholder'),
  [KeyboardKey.MOUSE_MOVEMENT]: mouse('MouseLeftClick'),
  [KeyboardKey.MOUSE_BUTTON_LEFT]: mouse('MouseLeftClick'),
  [KeyboardKey.MOUSE_BUTTON_MIDDLE]: mouse('MouseMiddleClick'),
  [KeyboardKey.MOUSE_BUTTON_RIGHT]: mouse('MouseRightClick'),
  [KeyboardKey.MOUSE_WHEEL]: mouse('MouseMiddleScroll'),
  [SIZE_KEYS.large]: styles.large,
  [SIZE_KEYS.small]: styles.small,
}
