import {
  BUTTON_MAP,
  isKeyboardTaken,
  KeyboardKey,
  type GamepadDriver,
} from '@pallix/gamepad-visual'
import {
  ButtonType,
  FocusOrigin,
  isMove,
  mapButtonToArrow,
  mapMouseButtonToButtonType,
} from '@pallix/navigation-focus-tree'
import { onEvent } from '../bridge'

type OnPress = Parameters<GamepadDriver>[0]
type OnWiggle = Parameters<GamepadDriver>[1]

/** The bridge events of gamepads; returns the function that removes both listeners. */
export function setupGamepadEvents(onPress: OnPress, onWiggle: OnWiggle): () => void {
  const removePress = onEvent('engine:gamepad:onPress', (index: number) => {
    const button: ButtonType | undefined = BUTTON_MAP[index]
    if (button !== undefined) onPress(button, FocusOrigin.FocusInput)
  })
  const removeWiggle = onEvent(
    'engine:gamepad:onJoystickMovement',
    (leftX: number, leftY: number, rightX: number, rightY: number) =>
      onWiggle([leftX, leftY, rightX, rightY]),
  )
  return () => {
    removePress()
    removeWiggle()
  }
}

/** Milliseconds between two moves by a held key: what it passes must have time to come into view. */
const REPEAT_INTERVAL = 90

/**
 * Turns gamepad, keyboard and the mouse's back button into presses for the focus tree. The player's
 * swapped buttons need nothing here: the game swaps what it sends, and keys keep their buttons.
 */
export const gamepadDriver: GamepadDriver = (
  onPress,
  onWiggle,
  _swapABButtons,
  _swapXYButtons,
  keyToGamepad,
) => {
  let pressedAt = -Infinity
  const onKeyDown = (event: KeyboardEvent) => {
    if (isKeyboardTaken()) return
    // The game's view knows keys by their codes only.
    const key: number = event.keyCode
    const button =
      keyToGamepad.current?.[key] ??
      (key === KeyboardKey.TAB && (event.shiftKey ? ButtonType.PREV : ButtonType.NEXT))
    if (button === false) return
    if (event.ctrlKey || event.altKey || event.metaKey) {
      // With these a key is the browser's, but an arrow would leave the page.
      if (button in mapButtonToArrow) event.preventDefault()
      return
    }
    event.preventDefault()
    // A held key walks on, but presses, opens and leaves only once.
    const now = performance.now()
    if (event.repeat && (!isMove(button) || now - pressedAt < REPEAT_INTERVAL)) return
    pressedAt = now
    onPress(button, FocusOrigin.FocusInput)
  }
  const onMouseDown = (event: MouseEvent) => {
    const button = mapMouseButtonToButtonType[event.button]
    if (button !== undefined) onPress(button, FocusOrigin.PointerInput)
  }

  const removeGamepadEvents = setupGamepadEvents(onPress, onWiggle)
  document.addEventListener('keydown', onKeyDown)
  document.addEventListener('mousedown', onMouseDown)
  return () => {
    document.removeEventListener('keydown', onKeyDown)
    removeGamepadEvents()
    document.removeEventListener('mousedown', onMouseDown)
  }
}
