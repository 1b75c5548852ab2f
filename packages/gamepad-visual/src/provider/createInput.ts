import { throttle } from 'es-toolkit'
import { flushEffects } from '@pallix/vessa'
import {
  ButtonType,
  click,
  clickFocusableAtPoint,
  findClickableFocusableAtPoint,
  fireHandler,
  fireShortcut,
  FocusOrigin,
  getShortcutHandler,
  isMove,
  legacyNavigateToAdjacentElement,
  mapButtonToArrow,
  navigateToDirection,
  ROOT_NODE_ID,
  wiggleScrollables,
} from '@pallix/navigation-focus-tree'
import type { CursorAPI, InvokeCurrentCallback } from '../contexts/input'
import { actOnPress, beginPress, expectNextPress, isBackTooSoon, isPressTooSoon } from '../presses'
import type { FocusKeeper } from './createFocusKeeper'

/** Pixels that a fully pushed right stick scrolls per event. */
export const ANALOG_SCROLL_MAX_SPEED = 20
/** Milliseconds between two moves of focus while the right stick is held. */
const STICK_MOVE_INTERVAL = 125

const STICK_BUTTONS = {
  up: ButtonType.LEFT_ANALOG_UP,
  right: ButtonType.LEFT_ANALOG_RIGHT,
  down: ButtonType.LEFT_ANALOG_DOWN,
  left: ButtonType.LEFT_ANALOG_LEFT,
}

/** These do something with what has the focus. */
const isChoice = (button: ButtonType) =>
  button === ButtonType.A || button === ButtonType.X || button === ButtonType.Y

/** Turns presses and stick movement into shortcuts, moves of focus, clicks and scrolling. */
export function createInput(
  keeper: FocusKeeper,
  surroundings: { readonly current: { onFocusedIdChangeFail?: () => void } },
) {
  const { tree } = keeper
  const analogListeners = createListeners<readonly number[]>()
  const digitalListeners = createListeners<ButtonType>()

  function press(button: ButtonType, origin = FocusOrigin.Unknown) {
    if (isMove(button)) return move(button, origin)
    if (button !== ButtonType.B) beginPress()
    // Other buttons mean the same wherever the focus is, and are often pressed in a row.
    if (isChoice(button) && isPressTooSoon()) return
    const focusedId = keeper.getFocusedNodeId()
    if (focusedId === undefined) return
    const act = getShortcutHandler(tree, focusedId, button)
    if (button === ButtonType.A) {
      // An item shows the press before it acts, and calls `actOnPress` itself.
      if (act) act()
      else click(tree, focusedId)
    } else if (act) {
      actOnPress(act)
    }
  }

  function move(button: ButtonType, origin: FocusOrigin) {
    const focusedId = keeper.getFocusedNodeId()
    moveFrom(focusedId, button, origin)
    if (keeper.getFocusedNodeId() !== focusedId) expectNextPress()
  }

  function moveFrom(focusedId: number | undefined, button: ButtonType, origin: FocusOrigin) {
    if (focusedId !== undefined && fireShortcut(tree, focusedId, button)) return
    const arrow = mapButtonToArrow[button]
    if (arrow === undefined) {
      const isBackwards = button === ButtonType.PREV
      const nextId = legacyNavigateToAdjacentElement(tree, focusedId, isBackwards)
      return keeper.changeFocus(nextId, FocusOrigin.FocusInput)
    }
    if (focusedId !== undefined && fireHandler(tree, focusedId, arrow)) return
    const nextId = navigateToDirection(tree, focusedId, arrow)
    if (nextId === focusedId && nextId !== ROOT_NODE_ID) {
      surroundings.current.onFocusedIdChangeFail?.()
      // The stick may have scrolled it away.
      keeper.scrollIntoView()
    }
    keeper.changeFocus(nextId, origin)
  }

  const pressByStick = throttle(
    (button: ButtonType) => press(button, FocusOrigin.FocusInput),
    STICK_MOVE_INTERVAL,
  )

  const invokeCurrentCallback: InvokeCurrentCallback = (button) => {
    const focusedId = keeper.getFocusedNodeId()
    if (focusedId !== undefined) getShortcutHandler(tree, focusedId, button)?.()
  }

  const cursor: CursorAPI = {
    addAnalogListener: analogListeners.add,
    addDigitalListener: digitalListeners.add,
    clickAtPoint: (x, y) => {
      beginPress({ clientX: x, clientY: y })
      if (!isPressTooSoon()) clickFocusableAtPoint(tree, x, y)
    },
    focusAtPoint: (x, y) => {
      const node = findClickableFocusableAtPoint(tree, x, y)
      if (node) keeper.requestFocus(node.id, FocusOrigin.PointerInput)
    },
  }

  return {
    press,
    invokeCurrentCallback,
    cursor,

    onPress(button: ButtonType, origin = FocusOrigin.Unknown) {
      // A dialog that has just opened takes the focus in an effect. Without that, a quick second
      // press would open the dialog again.
      flushEffects()
      digitalListeners.tell(button)
      if (button !== ButtonType.B || !isBackTooSoon()) press(button, origin)
    },

    onWiggle(axes: readonly number[]) {
      analogListeners.tell(axes)
      const result = wiggleScrollables(tree, keeper.getFocused(), axes, ANALOG_SCROLL_MAX_SPEED)
      if (result === false) pressByStick.cancel()
      // An animation that still runs would fight the stick.
      else if (result === 'scroll') keeper.stopScrolling()
      else pressByStick(STICK_BUTTONS[result])
    },

    /** A stick press that still waits does not fire. */
    cancelPending: () => pressByStick.cancel(),
  }
}

/** A call in progress goes through the listeners that it started with. */
function createListeners<T>() {
  let listeners: readonly ((value: T) => void)[] = []
  return {
    add(listener: (value: T) => void) {
      listeners = [...listeners, listener]
      return () => {
        listeners = listeners.filter((other) => other !== listener)
      }
    },
    tell(value: T) {
      for (const listener of listeners) listener(value)
    },
  }
}
