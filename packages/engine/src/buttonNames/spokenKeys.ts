/*
 * Builds one flat, read-only list of key codes: some are named singly, others are filled in as
 * runs by a helper that counts from one code to another.
 */
import { KeyboardKey } from '@pallix/gamepad-visual'

/**
 * Both ends are included: 5 to 8 gives 5, 6, 7, 8. Every number between them gets in, so a run
 * must have consecutive codes.
 */
const range = (first: KeyboardKey, last: KeyboardKey): KeyboardKey[] =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index)

/** The keys and mouse actions that legends show, and that therefore have a spoken name. */
export const SPOKEN_KEYS: readonly KeyboardKey[] = [
  KeyboardKey.BACKSPACE,
  KeyboardKey.TAB,
  KeyboardKey.ENTER,
  KeyboardKey.SHIFT,
  KeyboardKey.CTRL,
  KeyboardKey.ALT,
  KeyboardKey.ESCAPE,
  KeyboardKey.SPACE,
  KeyboardKey.LEFT,
  KeyboardKey.UP,
  KeyboardKey.RIGHT,
  KeyboardKey.DOWN,
  KeyboardKey.INSERT,
  KeyboardKey.DELETE,
  ...range(KeyboardKey.KEY_0, KeyboardKey.KEY_9),
  ...range(KeyboardKey.KEY_A, KeyboardKey.KEY_Z),
  ...range(KeyboardKey.F1, KeyboardKey.F12),
  ...range(KeyboardKey.MOUSE_MOVEMENT, KeyboardKey.MOUSE_WHEEL),
  KeyboardKey.BRACKET_OPEN,
  KeyboardKey.BRACKET_CLOSE,
  ...range(KeyboardKey.PSEUDO_KEY_1, KeyboardKey.PSEUDO_KEY_4),
]
