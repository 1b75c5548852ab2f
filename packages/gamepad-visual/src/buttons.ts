import { ButtonType } from '@pallix/navigation-focus-tree'

/** The button numbers of mouse events. */
export enum MouseButton {
  Left = 0,
  Middle = 1,
  Right = 2,
  Back = 3,
  Forward = 4,
}

/** Indexed by the button number that the game sends, which is that of the standard gamepad layout. */
export const BUTTON_MAP: readonly ButtonType[] = [
  ButtonType.A,
  ButtonType.B,
  ButtonType.X,
  ButtonType.Y,
  ButtonType.LEFT_BUMPER,
  ButtonType.RIGHT_BUMPER,
  ButtonType.LEFT_TRIGGER,
  ButtonType.RIGHT_TRIGGER,
  ButtonType.SELECT,
  ButtonType.START,
  ButtonType.L3,
  ButtonType.R3,
  ButtonType.UP,
  ButtonType.DOWN,
  ButtonType.LEFT,
  ButtonType.RIGHT,
  ButtonType.ZENTRO,
]

/** The buttons whose legends are collected for the focused element, in the order of the legend bar. */
export const INPUT_LEGEND_BUTTONS: readonly ButtonType[] = [
  ButtonType.A,
  ButtonType.B,
  ButtonType.X,
  ButtonType.Y,
  ButtonType.START,
  ButtonType.SELECT,
  ButtonType.LEFT,
  ButtonType.RIGHT,
  ButtonType.UP,
  ButtonType.DOWN,
  ButtonType.L3,
  ButtonType.R3,
  ButtonType.LEFT_ANALOG_LEFT,
  ButtonType.RIGHT_ANALOG_LEFT,
  ButtonType.LEFT_BUMPER,
  ButtonType.RIGHT_BUMPER,
  ButtonType.LEFT_TRIGGER,
  ButtonType.RIGHT_TRIGGER,
]

/** Per axis position of a stick event: the directions of negative and positive values. */
export const AXIS_MAP: readonly (readonly [ButtonType, ButtonType])[] = [
  [ButtonType.LEFT_ANALOG_LEFT, ButtonType.LEFT_ANALOG_RIGHT],
  [ButtonType.LEFT_ANALOG_UP, ButtonType.LEFT_ANALOG_DOWN],
  [ButtonType.RIGHT_ANALOG_LEFT, ButtonType.RIGHT_ANALOG_RIGHT],
  [ButtonType.RIGHT_ANALOG_UP, ButtonType.RIGHT_ANALOG_DOWN],
]

export const ACTION_BUTTONS: readonly ButtonType[] = [
  ButtonType.A,
  ButtonType.B,
  ButtonType.X,
  ButtonType.Y,
  ButtonType.START,
  ButtonType.SELECT,
  ButtonType.LEFT_BUMPER,
  ButtonType.RIGHT_BUMPER,
  ButtonType.LEFT_TRIGGER,
  ButtonType.RIGHT_TRIGGER,
  ButtonType.R3,
  ButtonType.L3,
]

export const DIRECTIONAL_BUTTONS: readonly ButtonType[] = [
  ButtonType.LEFT,
  ButtonType.RIGHT,
  ButtonType.UP,
  ButtonType.DOWN,
]

const toIndex = (button: ButtonType) => BUTTON_MAP.indexOf(button)

export const ACTION_BUTTONS_INDEX: readonly number[] = ACTION_BUTTONS.map(toIndex)
export const DIRECTIONAL_BUTTONS_INDEX: readonly number[] = DIRECTIONAL_BUTTONS.map(toIndex)

/** The buttons meant to carry keys. */
export const KEYBOARD_MAPPABLE_BUTTON: readonly ButtonType[] = [
  ButtonType.A,
  ButtonType.B,
  ButtonType.X,
  ButtonType.Y,
  ButtonType.START,
  ButtonType.SELECT,
  ButtonType.ZENTRO,
  ButtonType.RIGHT_TRIGGER,
  ButtonType.LEFT_TRIGGER,
  ButtonType.LEFT_BUMPER,
  ButtonType.RIGHT_BUMPER,
  ButtonType.L3,
  ButtonType.R3,
  ButtonType.LEFT,
  ButtonType.RIGHT,
  ButtonType.UP,
  ButtonType.DOWN,
  ButtonType.PSEUDO_BUTTON_1,
  ButtonType.PSEUDO_BUTTON_2,
  ButtonType.PSEUDO_BUTTON_3,
  ButtonType.PSEUDO_BUTTON_4,
  ButtonType.PSEUDO_BUTTON_5,
  ButtonType.PSEUDO_BUTTON_6,
  ButtonType.PSEUDO_BUTTON_7,
  ButtonType.PSEUDO_BUTTON_8,
  ButtonType.PSEUDO_BUTTON_9,
  ButtonType.PSEUDO_BUTTON_10,
]
