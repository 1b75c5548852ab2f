import { Arrows } from './directions'

/**
 * Every button that a shortcut, a legend or a glyph can name. The values are the buttons' short
 * names; the four axis members are positions in the list of stick values that the game sends.
 */
export enum ButtonType {
  A = 'A',
  B = 'B',
  X = 'X',
  Y = 'Y',
  START = 'START',
  SELECT = 'SELECT',
  ZENTRO = 'ZENTRO',
  RIGHT_TRIGGER = 'RT',
  LEFT_TRIGGER = 'LT',
  LEFT_BUMPER = 'LB',
  RIGHT_BUMPER = 'RB',
  L3 = 'L3',
  R3 = 'R3',
  LEFT = 'LEFT',
  RIGHT = 'RIGHT',
  UP = 'UP',
  DOWN = 'DOWN',
  /** Tab and Shift+Tab. */
  NEXT = 'NEXT',
  PREV = 'PREV',
  /** These two also stand for the whole stick in legends. */
  LEFT_ANALOG_LEFT = 'L_LEFT',
  RIGHT_ANALOG_LEFT = 'R_LEFT',
  LEFT_ANALOG_RIGHT = 'L_RIGHT',
  LEFT_ANALOG_UP = 'L_UP',
  LEFT_ANALOG_DOWN = 'L_DOWN',
  RIGHT_ANALOG_RIGHT = 'R_RIGHT',
  RIGHT_ANALOG_UP = 'R_UP',
  RIGHT_ANALOG_DOWN = 'R_DOWN',
  LEFT_HORIZONTAL_AXIS = 0,
  LEFT_VERTICAL_AXIS = 1,
  RIGHT_HORIZONTAL_AXIS = 2,
  RIGHT_VERTICAL_AXIS = 3,
  /** Keyboard-only inputs that no gamepad has. */
  PSEUDO_BUTTON_1 = 'PSEUDO_BUTTON_1',
  PSEUDO_BUTTON_2 = 'PSEUDO_BUTTON_2',
  PSEUDO_BUTTON_3 = 'PSEUDO_BUTTON_3',
  PSEUDO_BUTTON_4 = 'PSEUDO_BUTTON_4',
  PSEUDO_BUTTON_5 = 'PSEUDO_BUTTON_5',
  PSEUDO_BUTTON_6 = 'PSEUDO_BUTTON_6',
  PSEUDO_BUTTON_7 = 'PSEUDO_BUTTON_7',
  PSEUDO_BUTTON_8 = 'PSEUDO_BUTTON_8',
  PSEUDO_BUTTON_9 = 'PSEUDO_BUTTON_9',
  PSEUDO_BUTTON_10 = 'PSEUDO_BUTTON_10',
}

/** The pad and the left stick move focus; the right stick scrolls and is no arrow. */
export const mapButtonToArrow: { readonly [button in ButtonType]?: Arrows } = {
  [ButtonType.UP]: Arrows.UP,
  [ButtonType.RIGHT]: Arrows.RIGHT,
  [ButtonType.DOWN]: Arrows.DOWN,
  [ButtonType.LEFT]: Arrows.LEFT,
  [ButtonType.LEFT_ANALOG_UP]: Arrows.UP,
  [ButtonType.LEFT_ANALOG_RIGHT]: Arrows.RIGHT,
  [ButtonType.LEFT_ANALOG_DOWN]: Arrows.DOWN,
  [ButtonType.LEFT_ANALOG_LEFT]: Arrows.LEFT,
}

/** Whether a button only moves the focus. */
export const isMove = (button: ButtonType): boolean =>
  button in mapButtonToArrow || button === ButtonType.NEXT || button === ButtonType.PREV

/** The mouse's back button (3) goes back like B; the others are no buttons of a pad. */
export const mapMouseButtonToButtonType: {
  readonly [mouseButton: number]: ButtonType | undefined
} = { 3: ButtonType.B }

/** Players know these by heart, so their legends are never spoken. */
export const DEFAULT_ACTIONS: readonly ButtonType[] = [
  ButtonType.A,
  ButtonType.B,
  ButtonType.LEFT,
  ButtonType.DOWN,
  ButtonType.RIGHT,
  ButtonType.UP,
]
