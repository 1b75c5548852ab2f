/** Milliseconds after which players have seen that something has closed, or that the focus has passed on. */
export const NOTICING_TIME = 400

// The player has one press at a time, on whatever screen.
let isPressed = false
let closedAt = -Infinity

/**
 * To be called as something closes that can do so by itself. Where no press has done it, a B that comes
 * right after it was still meant for that, and would leave the next screen too.
 */
export const noteClosing = () => {
  if (!isPressed) closedAt = performance.now()
}

/** Does what a press does. What closes meanwhile, the player has closed. */
export function actOnPress(act: () => void) {
  isPressed = true
  try {
    act()
  } finally {
    isPressed = false
  }
}

/** Does what B does now, unless it comes too late for what it was meant for. */
export function pressBack(act: () => void) {
  if (performance.now() - closedAt >= NOTICING_TIME) actOnPress(act)
}
