/*
 * Pins how inverting a keyboard map treats keys claimed by two buttons.
 */
import { expect, it } from 'vitest'
import { ButtonType } from '@pallix/navigation-focus-tree'
import { DEFAULT_KEYBOARD_GAMEPAD_MAP, invertKeyboardMap } from './keyboardMap'
import { KeyboardKey } from './KeyboardKey'

it('presses the later button for a key that two buttons claim', () => {
  const map = {
    [ButtonType.A]: [KeyboardKey.ENTER, KeyboardKey.SPACE],
    [ButtonType.B]: [KeyboardKey.ENTER],
  }
  // 13 is set to A first, then overwritten when B's keys follow.
  expect(invertKeyboardMap(map)).toEqual({ 13: ButtonType.B, 32: ButtonType.A })
})

it('claims no key twice by default', () => {
  const keys = Object.values(DEFAULT_KEYBOARD_GAMEPAD_MAP).flat()
  // A key claimed twice would collapse into one entry, leaving fewer than listed.
  expect(Object.keys(invertKeyboardMap(DEFAULT_KEYBOARD_GAMEPAD_MAP))).toHaveLength(keys.length)
})
