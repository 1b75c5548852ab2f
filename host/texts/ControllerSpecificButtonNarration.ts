/** How the reader calls the buttons: here by the same name on every controller. */
const buttons: Record<string, string> = {
  A: 'A button',
  B: 'B button',
  X: 'X button',
  Y: 'Y button',
  START: 'Menu button',
  SELECT: 'View button',
  ZENTRO: 'Home button',
  RT: 'Right trigger',
  LT: 'Left trigger',
  LB: 'Left bumper',
  RB: 'Right bumper',
  L3: 'Left stick pressed',
  R3: 'Right stick pressed',
  LEFT: 'Left',
  RIGHT: 'Right',
  UP: 'Up',
  DOWN: 'Down',
  NEXT: 'Next',
  PREV: 'Previous',
  LEFT_HORIZONTAL_AXIS: 'Left stick sideways',
  LEFT_VERTICAL_AXIS: 'Left stick up and down',
  RIGHT_HORIZONTAL_AXIS: 'Right stick sideways',
  RIGHT_VERTICAL_AXIS: 'Right stick up and down',
}
// Adds the directions of both sticks, so that `L_UP` becomes “Left stick up”. The bare `UP` above
// is a separate entry.
for (const direction of ['LEFT', 'RIGHT', 'UP', 'DOWN']) {
  buttons[`L_${direction}`] = `Left stick ${direction.toLowerCase()}`
  buttons[`R_${direction}`] = `Right stick ${direction.toLowerCase()}`
}
// Counts from 1 up to and including 10.
for (let extra = 1; extra <= 10; extra++)
  buttons[`PSEUDO_BUTTON_${extra}`] = `Extra button ${extra}`

/**
 * Kept apart from the buttons, as some names are in both: `LEFT` is “Left” on a gamepad and “Left
 * arrow” on a keyboard.
 */
const keys: Record<string, string> = {
  BACKSPACE: 'Backspace',
  TAB: 'Tab',
  ENTER: 'Enter',
  SHIFT: 'Shift',
  CTRL: 'Control',
  ALT: 'Alt',
  ESCAPE: 'Escape',
  SPACE: 'Space',
  LEFT: 'Left arrow',
  UP: 'Up arrow',
  RIGHT: 'Right arrow',
  DOWN: 'Down arrow',
  INSERT: 'Insert',
  DELETE: 'Delete',
  MOUSE_MOVEMENT: 'Mouse',
  MOUSE_BUTTON_LEFT: 'Left mouse button',
  MOUSE_BUTTON_MIDDLE: 'Middle mouse button',
  MOUSE_BUTTON_RIGHT: 'Right mouse button',
  MOUSE_WHEEL: 'Mouse wheel',
  BRACKET_OPEN: 'Opening bracket',
  BRACKET_CLOSE: 'Closing bracket',
}
// Goes through the string sign by sign, so letters and digits each get a key that is read as
// itself: `KEY_A` is “A”.
for (const sign of 'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789') keys[`KEY_${sign}`] = sign
for (let number = 1; number <= 12; number++) keys[`F${number}`] = `F${number}`
for (let extra = 1; extra <= 4; extra++) keys[`PSEUDO_KEY_${extra}`] = `Extra key ${extra}`

const texts: Record<string, string> = {}
/**
 * Writes into `texts` under the full key, so the loops below give only the part after the prefix.
 */
const name = (key: string, text: string) =>
  (texts[`hbui.ControllerSpecificButtonNarration.${key}`] = text)
// Has to run after the loops that fill `buttons`, or the sticks and extra buttons would have no
// text. The 41 buttons give 205 entries, five for each, such as `Gamepad.A.PS`.
for (const button in buttons)
  for (const controller of ['ZENTRO', 'PS', 'STEAM', 'SWITCH', 'QUEST'])
    name(`Gamepad.${button}.${controller}`, buttons[button])
// Keyboard entries have no controller at the end: `Keyboard.F1`.
for (const key in keys) name(`Keyboard.${key}`, keys[key])

export default texts
