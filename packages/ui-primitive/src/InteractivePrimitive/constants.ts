/** Milliseconds for which a gamepad or key press, or a tap, shows. */
export const DEFAULT_PRESS_DURATION = 150

/** Milliseconds that a finger rests on an item before it shows as pressed: it may mean to scroll. */
export const DEFAULT_TOUCH_DETECTION_DELAY = 150

/** A finger that moves by more pixels than this, on either axis, does not press. */
export const TOUCH_DISTANCE_THRESHOLD = 3

/** Milliseconds from the press, with its sound, to the action. */
export const SOUND_WAIT_DURATION = 10
