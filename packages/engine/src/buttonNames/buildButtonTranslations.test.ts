/*
 * Checks which translation key each button and keyboard key is looked up under, and how many names
 * are built.
 */
import { expect, it } from 'vitest'
import { Controller } from '@pallix/device-information'
import { KeyboardKey } from '@pallix/gamepad-visual'
import { ButtonType } from '@pallix/navigation-focus-tree'
import { buildButtonTranslations } from './buildButtonTranslations'

/**
 * This `t` returns its key, so each name in the result is the key that was asked for.
 */
const { gamepad, keyboard } = buildButtonTranslations((key) => key)

// Only SWITCH exchanges X and Y. `LEFT_ANALOG_LEFT` gives "L_LEFT" because a string value of the
// enum goes before the member's name.
it.each([
  [ButtonType.X, Controller.SWITCH, '.Gamepad.Y.SWITCH'],
  [ButtonType.Y, Controller.SWITCH, '.Gamepad.X.SWITCH'],
  [ButtonType.X, Controller.PS, '.Gamepad.X.PS'],
  [ButtonType.ZENTRO, Controller.ZENTRO, '.Gamepad.ZENTRO.ZENTRO'],
  [ButtonType.LEFT_ANALOG_LEFT, Controller.PS, '.Gamepad.L_LEFT.PS'],
  [ButtonType.LEFT_HORIZONTAL_AXIS, Controller.QUEST, '.Gamepad.LEFT_HORIZONTAL_AXIS.QUEST'],
])('names button %s of controller %s', (button, controller, key) => {
  expect(gamepad[button]?.[controller]).toBe(key)
})

// A button or controller added to the enums changes these counts. Caps Lock is not among the
// spoken keys, so it has no name.
it('names every button, and the keys that legends show', () => {
  expect(Object.values(gamepad).map((names) => Object.keys(names).length)).toEqual(
    Array(41).fill(5),
  )
  expect(Object.keys(keyboard)).toHaveLength(73)
  expect(keyboard[KeyboardKey.KEY_A]).toBe('.Keyboard.KEY_A')
  expect(keyboard[KeyboardKey.CAPS_LOCK]).toBeUndefined()
})
