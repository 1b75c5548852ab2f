// @vitest-environment jsdom
import { bridge } from '../testing/bridge'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import {
  DEFAULT_KEYBOARD_GAMEPAD_MAP,
  invertKeyboardMap,
  type KeyToGamepad,
} from '@pallix/gamepad-visual'
import { ButtonType, FocusOrigin } from '@pallix/navigation-focus-tree'
import { gamepadDriver } from './gamepadDriver'

const { FocusInput, PointerInput } = FocusOrigin
const onPress = vi.fn()
const onWiggle = vi.fn()
/**
 * The driver looks into this object at each key, so a test can exchange the map while the driver
 * runs.
 */
const keyToGamepad: { current: KeyToGamepad | undefined } = { current: undefined }
let cleanup: () => void

beforeEach(() => {
  bridge.reset()
  vi.clearAllMocks()
  // Built afresh, because one of the tests replaces the map.
  keyToGamepad.current = invertKeyboardMap(DEFAULT_KEYBOARD_GAMEPAD_MAP)
  cleanup = gamepadDriver(onPress, onWiggle, false, false, keyToGamepad)
})
afterEach(() => {
  cleanup()
  // Also removes a focused text field, which would keep the keys of the next test from the driver.
  document.body.replaceChildren()
})

/** Returns whether the key keeps its usual effect. */
function pressKey(keyCode: number, modifiers: KeyboardEventInit = {}) {
  // The event must bubble to reach the driver's listener on the document, and be cancelable for
  // preventDefault to show in the result.
  const init = { keyCode, cancelable: true, bubbles: true, ...modifiers }
  const event = new KeyboardEvent('keydown', init)
  // dispatchEvent returns false once a listener has called preventDefault.
  return (document.activeElement ?? document.body).dispatchEvent(event)
}

describe('presses', () => {
  it.each([
    ['the first button', () => bridge.emit('engine:gamepad:onPress', 0), ButtonType.A, FocusInput],
    ['the guide button', () => bridge.emit('engine:gamepad:onPress', 16), 'ZENTRO', FocusInput],
    ['Space', () => pressKey(32), ButtonType.A, FocusInput],
    ['Escape', () => pressKey(27), ButtonType.B, FocusInput],
    ['Tab', () => pressKey(9), ButtonType.NEXT, FocusInput],
    ['Shift and Tab', () => pressKey(9, { shiftKey: true }), ButtonType.PREV, FocusInput],
    [
      "the mouse's back button",
      () => document.dispatchEvent(new MouseEvent('mousedown', { button: 3 })),
      ButtonType.B,
      PointerInput,
    ],
  ])('%s', (_, act, button, origin) => {
    act()
    expect(onPress.mock.calls).toEqual([[button, origin]])
  })

  it('come from nothing else, and not from a text field', () => {
    // Index 17 has no button in BUTTON_MAP, so the driver passes nothing on.
    bridge.emit('engine:gamepad:onPress', 17)
    document.dispatchEvent(new MouseEvent('mousedown', { button: 0 }))
    // Key 36 is not in the map and keeps its effect. Key 13 is, so it loses its effect and causes
    // a press, which is cleared below before the text field's turn.
    expect([pressKey(36), pressKey(13)]).toEqual([true, false])
    onPress.mockClear()

    const field = document.createElement('input')
    document.body.append(field)
    field.focus()
    // While the field has the focus the driver returns before preventDefault, so even Tab keeps
    // its usual effect.
    expect([13, 27, 38, 9].map((key) => pressKey(key))).toEqual([true, true, true, true])
    expect(onPress).not.toHaveBeenCalled()
  })

  it('come again from a held key only where it moves, and no faster than the eye can follow', () => {
    // The driver measures the interval with performance.now, so that is the one clock to be faked.
    vi.useFakeTimers({ toFake: ['performance'] })
    const hold = (...keys: number[]) => keys.map((key) => pressKey(key, { repeat: true }))
    // Keys 13 and 27 are no moves, so their repeats are dropped, though their usual effect is
    // still prevented. The first 40 passes because nothing was pressed before; the second comes 0
    // ms later, under the limit of 90.
    expect(hold(13, 27, 40, 40)).toEqual(Array(4).fill(false))
    vi.advanceTimersByTime(100)
    // After 100 ms the first Tab passes, and the second falls within the interval again.
    hold(9, 9)
    vi.useRealTimers()
    expect(onPress.mock.calls.map(([button]) => button)).toEqual([ButtonType.DOWN, ButtonType.NEXT])
  })

  it('come from no key that the browser has a use for', () => {
    const x = 88
    // With a modifier held, the driver leaves a key that is no arrow alone. The arrow below is
    // prevented, but is not a press either.
    expect([pressKey(x, { ctrlKey: true }), pressKey(x, { metaKey: true })]).toEqual([true, true])
    // The way back to another page.
    expect(pressKey(37, { altKey: true })).toBe(false)
    expect(onPress).not.toHaveBeenCalled()
  })

  it('follow a keyboard map that a screen brings later', () => {
    // The map is asked before Tab's own meaning, so key 9 gives X here and not NEXT.
    keyToGamepad.current = { 9: ButtonType.X }
    pressKey(9)
    expect(onPress).toHaveBeenCalledWith(ButtonType.X, FocusInput)
  })
})

it('passes the sticks on, at rest too, until it is cleaned up', () => {
  bridge.emit('engine:gamepad:onJoystickMovement', 0, 0, 0, 0)
  bridge.emit('engine:gamepad:onJoystickMovement', 1, 2, 3, 4)
  // afterEach calls this again, so cleaning up twice must do no harm.
  cleanup()
  bridge.emit('engine:gamepad:onJoystickMovement', 1, 2, 3, 4)
  bridge.emit('engine:gamepad:onPress', 0)
  expect(onWiggle.mock.calls).toEqual([[[0, 0, 0, 0]], [[1, 2, 3, 4]]])
  // Key 13 has its usual effect back, which shows that the keydown listener is gone too.
  expect([onPress.mock.calls.length, pressKey(13)]).toEqual([0, true])
})
