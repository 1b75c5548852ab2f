/** What the handler of an action receives. */
export enum ActionTypes {
  NoArgsAction = 'NoArgsAction',
  MouseRayCastAction = 'MouseRayCastAction',
}

export enum InputDevice {
  Keyboard = 1,
  Mouse = 2,
}

/** Bits. `None` is one of its own: it asks for no modifier key to be held. */
export enum InputModifier {
  Unused = 0,
  None = 1,
  Alt = 2,
  Control = 4,
  Shift = 8,
  Any = 15,
}

export enum KeyInputType {
  Press = 1,
  Release = 2,
}

export enum MouseActionCategory {
  Button = 1,
  Wheel = 2,
  Drag = 3,
}

export enum MouseActionType {
  LeftButton = 1,
  MiddleButton = 2,
  RightButton = 3,
  Wheel = 4,
}

export enum MouseInputType {
  ButtonDown = 1,
  ButtonUp = 2,
  WheelIn = 3,
  WheelOut = 4,
  DragStart = 5,
  Drag = 6,
  DragEnd = 7,
}
