// @vitest-environment jsdom
import { createFacet, render, type Facet } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { describe, expect, it } from 'vitest'
import { useContext } from 'react'
import {
  ARVRPlatform,
  DeviceInformationProvider,
  InputMethod,
  InputMethodsContext,
  Platform,
  useDeviceScreenType,
  type InputMethods,
} from '.'

const { GAMEPAD, KEYBOARD, MOTION, MOUSE, TOUCH } = InputMethod

function setup(platform?: Platform, lastInput: InputMethod | null = null) {
  const last = createFacet<InputMethod | null>({ initialValue: lastInput })
  const device = createFacet<Platform>({ initialValue: platform ?? Platform.WIN32 })
  // `Probe` assigns both during the render below, before anything reads them.
  let methods!: InputMethods
  let screenType!: Facet<unknown>
  function Probe() {
    methods = useContext(InputMethodsContext)
    screenType = useDeviceScreenType()
    return null
  }
  render(
    <DeviceInformationProvider
      lastInputMethodUsed={last}
      supportedInputMethods={createFacet<readonly InputMethod[]>({ initialValue: [GAMEPAD] })}
      platform={device}
      arvrPlatform={createFacet<ARVRPlatform>({ initialValue: ARVRPlatform.ARVR_None })}
    >
      <Probe />
    </DeviceInformationProvider>,
    document.createElement('div'),
  )
  /** Names of the answers that are yes. */
  const yes = (kind: string) =>
    Object.entries(methods)
      .filter(([name, facet]) => name.startsWith(kind) && facet.get() === true)
      .map(([name]) => name.slice(kind.length))
  return { last, yes, screenType }
}

describe('current pointer and focus input', () => {
  // Each row gives the platform, the last input, and the names expected for pointer and focus. An
  // empty pointer list means that even `isPointerInputAvailable` is false. On PS5 the keyboard
  // wins over the gamepad that the platform would suggest.
  it.each([
    ['starts from the platform', Platform.WIN32, null, ['Mouse', 'Available'], ['Keyboard']],
    ['has two defaults', Platform.NX_HANDHELD, null, ['Touch', 'Available'], ['Gamepad']],
    ['has no pointer yet', Platform.UWP, null, [], ['Keyboard']],
    ['prefers what was used', Platform.PS5, KEYBOARD, [], ['Keyboard']],
  ])('%s', (_, platform, lastInput, pointer, focus) => {
    const { yes } = setup(platform, lastInput)
    runEffects()
    expect(yes('isPointerInput')).toEqual(pointer)
    // Every row ends up with some focus input, so `Available` is added here rather than repeated
    // in the table.
    expect(yes('isFocusInput')).toEqual([...focus, 'Available'])
  })

  it('follows each kind of its own, and a motion controller is neither', () => {
    const { last, yes } = setup(Platform.WIN32)
    runEffects()
    last.set(TOUCH)
    // Touch replaces only the mouse. The keyboard stays the current focus input, because touch
    // says nothing about that kind.
    expect([yes('isPointerInput'), yes('isFocusInput')]).toEqual([
      ['Touch', 'Available'],
      ['Keyboard', 'Available'],
    ])
    last.set(GAMEPAD)
    last.set(MOTION)
    // The prefix also covers `isLastInputPointer` and `isLastInputFocus`, so a motion controller
    // makes all six answers false, while the current pointer and focus keep their earlier values.
    expect(yes('isLastInput')).toEqual([])
    expect([yes('isPointerInput'), yes('isFocusInput')]).toEqual([
      ['Touch', 'Available'],
      ['Gamepad', 'Available'],
    ])
  })
})

it('can be read while the first render is still going on', () => {
  let seen: unknown
  function Probe() {
    // Reads without observing and before any effect has run, so the answer must already follow
    // from the initial value of the last input.
    seen = useContext(InputMethodsContext).isLastInputFocus.get()
    return null
  }
  const last = createFacet<InputMethod | null>({ initialValue: GAMEPAD })
  render(
    <DeviceInformationProvider
      lastInputMethodUsed={last}
      supportedInputMethods={createFacet<readonly InputMethod[]>({ initialValue: [] })}
      platform={createFacet<Platform>({ initialValue: Platform.PS5 })}
      arvrPlatform={createFacet<ARVRPlatform>({ initialValue: ARVRPlatform.ARVR_None })}
    >
      <Probe />
    </DeviceInformationProvider>,
    document.createElement('div'),
  )
  expect(seen).toBe(true)
})

it('shows the mouse pointer only while the mouse is in use', () => {
  const { last } = setup()
  runEffects()
  // Null counts as not using the mouse, so the pointer is hidden from the start. The provider
  // styles the body itself, even though it is rendered into a detached element.
  expect(document.body.style.cursor).toBe('none')
  last.set(MOUSE)
  expect(document.body.style.cursor).toBe('auto')
  last.set(TOUCH)
  expect(document.body.style.cursor).toBe('none')
})
