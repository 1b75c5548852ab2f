import { ButtonType } from '@pallix/navigation-focus-tree'
import { KeyboardKey } from './KeyboardKey'

/** The keys that press each button; legends show the first key. */
export type KeyboardGamepadMap = Readonly<Partial<Record<ButtonType, readonly KeyboardKey[]>>>

/** From key code to the button that it presses. */
export type KeyToGamepad = Partial<Record<number, ButtonType>>

export const DEFAULT_KEYBOARD_GAMEPAD_MAP: KeyboardGamepadMap = {
  [ButtonType.UP]: [KeyboardKey.UP],
  [ButtonType.DOWN]: [KeyboardKey.DOWN],
  [ButtonType.LEFT]: [KeyboardKey.LEFT],
  [ButtonType.RIGHT]: [KeyboardKey.RIGHT],
  [ButtonType.A]: [KeyboardKey.ENTER, KeyboardKey.SPACE],
  [ButtonType.B]: [KeyboardKey.ESCAPE, KeyboardKey.BACKSPACE],
  [ButtonType.X]: [KeyboardKey.KEY_X],
  [ButtonType.Y]: [KeyboardKey.KEY_Y],
  [ButtonType.LEFT_TRIGGER]: [KeyboardKey.KEY_Q],
  [ButtonType.RIGHT_TRIGGER]: [KeyboardKey.KEY_Z],
  [ButtonType.LEFT_BUMPER]: [KeyboardKey.BRACKET_OPEN],
  [ButtonType.RIGHT_BUMPER]: [KeyboardKey.BRACKET_CLOSE],
  // One key per stick, so that keyboard legends have something to show for them.
  [ButtonType.LEFT_ANALOG_LEFT]: [KeyboardKey.KEY_9],
  [ButtonType.RIGHT_ANALOG_LEFT]: [KeyboardKey.KEY_0],
  [ButtonType.START]: [KeyboardKey.F10],
  [ButtonType.SELECT]: [KeyboardKey.F11],
  [ButtonType.ZENTRO]: [KeyboardKey.F1],
  [ButtonType.L3]: [KeyboardKey.F2],
  [ButtonType.R3]: [KeyboardKey.F3],
  [ButtonType.PSEUDO_BUTTON_1]: [KeyboardKey.PSEUDO_KEY_1],
  [ButtonType.PSEUDO_BUTTON_2]: [KeyboardKey.PSEUDO_KEY_2],
  [ButtonType.PSEUDO_BUTTON_3]: [KeyboardKey.PSEUDO_KEY_3],
  [ButtonType.PSEUDO_BUTTON_4]: [KeyboardKey.PSEUDO_KEY_4],
  [ButtonType.PSEUDO_BUTTON_5]: [KeyboardKey.PSEUDO_KEY_5],
  [ButtonType.PSEUDO_BUTTON_6]: [KeyboardKey.PSEUDO_KEY_6],
  [ButtonType.PSEUDO_BUTTON_7]: [KeyboardKey.PSEUDO_KEY_7],
  [ButtonType.PSEUDO_BUTTON_8]: [KeyboardKey.PSEUDO_KEY_8],
  [ButtonType.PSEUDO_BUTTON_9]: [KeyboardKey.PSEUDO_KEY_9],
  [ButtonType.PSEUDO_BUTTON_10]: [KeyboardKey.PSEUDO_KEY_10],
}

/** A key listed under two buttons presses the later one. */
export function invertKeyboardMap(map: KeyboardGamepadMap): KeyToGamepad {
  const keyToGamepad: KeyToGamepad = {}
  for (const [button, keys] of Object.entries(map)) {
    // Keyboard maps hold no axes, so every key of the record is a button's text.
    for (const key of keys ?? []) keyToGamepad[key] = button as ButtonType
  }
  return keyToGamepad
}
