/**
 * The connected gamepads without the cost of asking the view for them every frame: the list is read
 * once and then follows the connect and disconnect events. There is one list per page.
 */
type Gamepads = readonly (Gamepad | null)[]

let gamepads: Gamepads = []
let removeListeners: (() => void) | null = null

/** Starts following the gamepads, once; returns `cleanup`. */
export function initialize(): () => void {
  if (removeListeners) return cleanup
  // The game's view may lack the list, or the navigator altogether.
  gamepads = typeof navigator === 'undefined' ? [] : Array.from(navigator.getGamepads?.() ?? [])

  window.addEventListener('gamepadconnected', onConnected)
  window.addEventListener('gamepaddisconnected', onDisconnected)
  removeListeners = () => {
    window.removeEventListener('gamepadconnected', onConnected)
    window.removeEventListener('gamepaddisconnected', onDisconnected)
  }
  return cleanup
}

export function isInitialized(): boolean {
  return removeListeners !== null
}

/** Each gamepad stands at its own index; a list once handed out never changes. */
export function getGamepads(): Gamepads {
  return gamepads
}

export function cleanup(): void {
  gamepads = []
  removeListeners?.()
  removeListeners = null
}

function onConnected({ gamepad }: GamepadEvent) {
  if (gamepad.index < 0) return
  const next = [...gamepads]
  while (next.length < gamepad.index) next.push(null)
  next[gamepad.index] = gamepad
  gamepads = next
}

function onDisconnected({ gamepad }: GamepadEvent) {
  if (gamepad.index < 0 || gamepad.index >= gamepads.length) return
  gamepads = gamepads.map((held, index) => (index === gamepad.index ? null : held))
}
