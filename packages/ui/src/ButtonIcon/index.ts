import { ButtonIconGamepad } from './ButtonIconGamepad'
import { ButtonIconKeyboard } from './ButtonIconKeyboard'

/** Pictures of the buttons and keys that players press. */
export const ButtonIcon = { Gamepad: ButtonIconGamepad, Keyboard: ButtonIconKeyboard }

export type { ButtonIconGamepadProps, ButtonIconTheme } from './ButtonIconGamepad'
export type { ButtonIconKeyboardProps } from './ButtonIconKeyboard'
export type { GamepadImages } from './createGlyphSet'
export { mapPlatformEnumToImages } from './mapPlatformEnumToImages'
