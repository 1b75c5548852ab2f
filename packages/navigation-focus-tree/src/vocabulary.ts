/**
 * Every button that a shortcut, a legend, a glyph or a spoken name can refer to. The texts are the
 * buttons' short names and serve as keys of records.
 */
export enum ButtonType {
  A = 'A',
  B = 'B',
  X = 'X',
  Y = 'Y',
  START = 'START',
  SELECT = 'SELECT',
  /** The guide button in the middle of the centre cluster. */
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
  /** One step on or back in the order of the page: Tab and Shift+Tab. */
  NEXT = 'NEXT',
  PREV = 'PREV',
  /** The two "pushed left" members also stand for their whole stick in legends. */
  LEFT_ANALOG_LEFT = 'L_LEFT',
  LEFT_ANALOG_RIGHT = 'L_RIGHT',
  LEFT_ANALOG_UP = 'L_UP',
  LEFT_ANALOG_DOWN = 'L_DOWN',
  RIGHT_ANALOG_LEFT = 'R_LEFT',
  RIGHT_ANALOG_RIGHT = 'R_RIGHT',
  RIGHT_ANALOG_UP = 'R_UP',
  RIGHT_ANALOG_DOWN = 'R_DOWN',
  /** Positions in the list of four values that a stick event carries, hence numbers. */
  LEFT_HORIZONTAL_AXIS = 0,
  LEFT_VERTICAL_AXIS = 1,
  RIGHT_HORIZONTAL_AXIS = 2,
  RIGHT_VERTICAL_AXIS = 3,
  /** Inputs that only a keyboard has. */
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

/** Clockwise from up. */
export enum Arrows {
  UP = 0,
  RIGHT = 1,
  DOWN = 2,
  LEFT = 3,
}

/** The axis that a move runs along. */
export enum Axis {
  HORIZONTAL = 0,
  VERTICAL = 1,
}

/** The axis along which a container scrolls. */
export enum ScrollAxis {
  HORIZONTAL = 0,
  VERTICAL = 1,
}

/** The sign that makes "start minus candidate" positive for what lies ahead. */
export enum Direction {
  /** Down and right. */
  NEXT = -1,
  /** Up and left. */
  PREVIOUS = 1,
}

/** The right stick is left out: it scrolls. */
export const mapButtonToArrow: Readonly<Partial<Record<ButtonType, Arrows>>> = {
  [ButtonType.UP]: Arrows.UP,
  [ButtonType.RIGHT]: Arrows.RIGHT,
  [ButtonType.DOWN]: Arrows.DOWN,
  [ButtonType.LEFT]: Arrows.LEFT,
  [ButtonType.LEFT_ANALOG_UP]: Arrows.UP,
  [ButtonType.LEFT_ANALOG_RIGHT]: Arrows.RIGHT,
  [ButtonType.LEFT_ANALOG_DOWN]: Arrows.DOWN,
  [ButtonType.LEFT_ANALOG_LEFT]: Arrows.LEFT,
}

/** From the button number of a mouse event; only the back button presses something. */
export const mapMouseButtonToButtonType: Readonly<Partial<Record<number, ButtonType>>> = {
  3: ButtonType.B,
}

/** What every player knows: the legends of these buttons are shown but never spoken. */
export const DEFAULT_ACTIONS: readonly ButtonType[] = [
  ButtonType.A,
  ButtonType.B,
  ButtonType.LEFT,
  ButtonType.DOWN,
  ButtonType.RIGHT,
  ButtonType.UP,
]
