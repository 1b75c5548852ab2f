import { InputModifier, KeyboardKey } from '@vanilla/editor-events'

/** In the order in which the modifiers of a key binding are written. */
const modifierKeys = [
  { key: KeyboardKey.CTRL, flag: InputModifier.Control },
  { key: KeyboardKey.SHIFT, flag: InputModifier.Shift },
  { key: KeyboardKey.ALT, flag: InputModifier.Alt },
]

export const isInputModifierKey = (key: KeyboardKey): boolean =>
  modifierKeys.some((modifier) => modifier.key === key)

/** Other keys in the list do not count. */
export const getInputModifierFromKeyList = (keys: readonly KeyboardKey[]): number =>
  modifierKeys.reduce((flags, { key, flag }) => (keys.includes(key) ? flags | flag : flags), 0) ||
  InputModifier.None

export const getEditorInputModifierFromKeyStates = (
  shift: boolean,
  ctrl: boolean,
  alt: boolean,
): number =>
  (shift ? InputModifier.Shift : 0) |
    (ctrl ? InputModifier.Control : 0) |
    (alt ? InputModifier.Alt : 0) || InputModifier.None

export const getKeysFromInputModifier = (modifier: number): KeyboardKey[] =>
  modifierKeys.filter(({ flag }) => modifier & flag).map(({ key }) => key)

export const getEditorInputModifierNameList = (modifier: number): string[] =>
  getKeysFromInputModifier(modifier).map((key) => KeyboardKey[key])

/** The binding wants no modifier key to be held. */
export const isExclusiveInputModifier = (modifier: number): boolean =>
  (modifier & InputModifier.None) !== 0 && modifier !== InputModifier.Any
