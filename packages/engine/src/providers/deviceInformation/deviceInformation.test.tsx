// @vitest-environment jsdom
import { bridge } from '../../testing/bridge'
import { beforeEach, describe, expect, it } from 'vitest'
import { InputMethod } from '@pallix/device-information'
import { createFacet, render, type Facet } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { useLastUsedAndSupportedInputMethods } from './useLastUsedAndSupportedInputMethods'

const { GAMEPAD, KEYBOARD, MOUSE, TOUCH } = InputMethod

/**
 * Does nothing at first, because beforeEach calls it before a page has been started.
 */
let unmount = () => {}

/** Starts a page on which the game has seen `method` last, and lists three methods. */
function start(method: InputMethod | null, trackAllUserInput = false) {
  // Both facets play the game's part: a test sets them to make the game report something new.
  const current = createFacet<InputMethod | null>({ initialValue: method })
  const listed = createFacet<readonly InputMethod[]>({ initialValue: [GAMEPAD, MOUSE, TOUCH] })
  let last!: Facet<InputMethod | null>
  let supported!: Facet<readonly InputMethod[]>
  function Probe() {
    const methods = useLastUsedAndSupportedInputMethods(current, listed, { trackAllUserInput })
    last = methods.lastInputMethodUsed
    supported = methods.supportedInputMethods
    return null
  }
  unmount = render(<Probe />, document.createElement('div'))
  // The hooks add their window listeners in effects, so these must have run before a test sends an
  // event.
  runEffects()
  return { current, listed, last: () => last.get(), supported: () => supported.get() }
}

function send(type: string, fields: { clientX?: number; timeStamp?: number } = {}) {
  // A random time keeps two events from sharing one by chance, which useMouseDetection would take
  // for the echo of a touch.
  const { timeStamp = Math.random(), ...init } = fields
  // A MouseEvent will do for keyup and touchend too, since their listeners read no more than the
  // time. A keydown needs a real KeyboardEvent for its repeat field.
  const event = new MouseEvent(type, { clientY: 0, ...init })
  // The property is read-only on events, so an own property has to cover it.
  Object.defineProperty(event, 'timeStamp', { value: timeStamp })
  window.dispatchEvent(event)
}

const releaseKey = () => send('keyup')

beforeEach(() => {
  // Takes the last page's listeners off the window, which all tests share.
  unmount()
  bridge.reset()
})

describe('the keyboard, which the game does not report', () => {
  it('counts from the first released key, and stays in the list', () => {
    const page = start(null)
    expect(page.last()).toBe(null)
    releaseKey()
    // The second release changes nothing: the keyboard is in use already and must not be listed
    // twice.
    releaseKey()
    expect([page.last(), page.supported()]).toEqual([KEYBOARD, [GAMEPAD, MOUSE, TOUCH, KEYBOARD]])
    // The game's new list replaces the old one, and the keyboard is appended to it again.
    page.listed.set([TOUCH])
    expect(page.supported()).toEqual([TOUCH, KEYBOARD])
  })

  it('counts while a key is held, not from its first moment', () => {
    const page = start(MOUSE)
    const pressKey = (repeat: boolean) =>
      document.body.dispatchEvent(new KeyboardEvent('keydown', { repeat, bubbles: true }))
    const seen: unknown[] = []
    const walk = () => seen.push(page.last())
    // The hook listens on the window in the capture phase, so it has heard each key before this
    // listener on the document notes the method.
    document.addEventListener('keydown', walk)
    pressKey(false)
    pressKey(true)
    document.removeEventListener('keydown', walk)
    expect(seen).toEqual([MOUSE, KEYBOARD])
  })

  it('holds until the game sees another method than before', () => {
    const page = start(GAMEPAD)
    releaseKey()
    // The same value again is no change for the facet, so the keyboard stays in force.
    page.current.set(GAMEPAD)
    expect(page.last()).toBe(KEYBOARD)
    page.current.set(TOUCH)
    expect(page.last()).toBe(TOUCH)
  })
})

describe('the return from the keyboard to the method before', () => {
  it('takes more than 10 pixels of the mouse, from where it was first seen', () => {
    const page = start(MOUSE)
    releaseKey()
    // The first event sets the start at 100. The others lie 5, 10 and 10 pixels from it, and
    // exactly 10 is not yet enough.
    for (const clientX of [100, 105, 110, 90]) send('mousemove', { clientX })
    expect(page.last()).toBe(KEYBOARD)
    // 110.5 is 10.5 pixels from the start at 100, which is still kept because no movement has been
    // reported.
    send('mousemove', { clientX: 110.5 })
    expect(page.last()).toBe(MOUSE)
  })

  // Each row names the method before the key, the act, and the method expected after it. The
  // keyboard stays where the act belongs to another method than the one before, or where a mouse
  // event has the time of a touch's end.
  it.each([
    ['a mouse button', MOUSE, () => send('mousedown'), MOUSE],
    ['the wheel', MOUSE, () => send('wheel'), MOUSE],
    ['the end of a touch', TOUCH, () => send('touchend'), TOUCH],
    ['a stick at rest', GAMEPAD, () => moveStick(), GAMEPAD],
    ['a mouse that was not in use before', TOUCH, () => send('mousedown'), KEYBOARD],
    ['the mouse event of a touch', MOUSE, () => touchWithEcho(), KEYBOARD],
  ])('%s', (_, before, act, after) => {
    const page = start(before)
    releaseKey()
    act()
    expect(page.last()).toBe(after)
  })

  // Declared after the table, which works because the rows call these functions when the tests
  // run. The zeros count as use, since the detection ignores the stick's values.
  const moveStick = () => bridge.emit('engine:gamepad:onJoystickMovement', 0, 0, 0, 0)
  const touchWithEcho = () => {
    // The equal times mark the mousedown as an echo. They are compared because the game lists both
    // mouse and touch.
    send('touchend', { timeStamp: 5 })
    send('mousedown', { timeStamp: 5 })
  }
})

it('detects every method all the time when asked to', () => {
  // No key is released here: with the option set, the mouse is listened to even though the gamepad
  // was in use.
  const page = start(GAMEPAD, true)
  send('mousedown')
  expect(page.last()).toBe(MOUSE)
})
