import {
  ARVRPlatform,
  DeviceInformationProvider,
  InputMethod,
  Platform,
} from '@pallix/device-information'
import {
  expectNextPress,
  FocusOrigin,
  GamepadProvider,
  type ButtonType,
  type GamepadDriver,
} from '@pallix/gamepad-visual'
import { NarrationSetup } from '@pallix/narrator'
import { mockCollection, SemanticTokensProvider } from '@pallix/semantic-tokens'
import { SoundProvider } from '@pallix/sound-effect'
import { createFacet, createStaticFacet, render } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import type { ReactNode } from 'react'

let pressButton: (button: ButtonType) => void = () => {}
let unmount = () => {}

const lastInput = createFacet<InputMethod | null>({ initialValue: InputMethod.MOUSE })
const driver: GamepadDriver = (onPress) => {
  pressButton = (button) => onPress(button, FocusOrigin.FocusInput)
  return () => {}
}

/** What the player heard since the last `show`: names of sounds, and texts read aloud. */
export const sounds: string[] = []
export const spoken: string[] = []

const soundDriver = {
  play(name: string) {
    sounds.push(name)
    return () => {}
  },
}
const reader = { read: (text: string) => void spoken.push(text), clear() {} }

/** Draws controls with everything around them that they react to: input, focus, sound and speech. */
export function show(children: ReactNode): HTMLElement {
  leave()
  lastInput.set(InputMethod.MOUSE)
  const container = document.body.appendChild(document.createElement('div'))
  unmount = render(
    <DeviceInformationProvider
      lastInputMethodUsed={lastInput}
      supportedInputMethods={createStaticFacet([])}
      platform={createStaticFacet(Platform.WIN32)}
      arvrPlatform={createStaticFacet(ARVRPlatform.ARVR_None)}
    >
      <SoundProvider driver={soundDriver}>
        <GamepadProvider driver={driver}>
          <NarrationSetup driver={reader}>
            <SemanticTokensProvider collection={mockCollection}>{children}</SemanticTokensProvider>
          </NarrationSetup>
        </GamepadProvider>
      </SoundProvider>
    </DeviceInformationProvider>,
    container,
  )
  settle()
  return container
}

/** Does what a render leaves for after drawing, such as joining the focus tree. */
export const settle = runEffects

export function leave() {
  unmount()
  unmount = () => {}
  document.body.replaceChildren()
  sounds.length = 0
  spoken.length = 0
}

/**
 * A press on the gamepad, which is then what the player used last, after a look at what it meets. A control
 * acts on it after some milliseconds, which `vi.advanceTimersByTime` lets pass.
 */
export function press(button: ButtonType) {
  lastInput.set(InputMethod.GAMEPAD)
  expectNextPress()
  pressButton(button)
}

/** Mouse events on an element, one after the other, from somebody who has looked. */
export function point(element: Element, ...types: string[]) {
  expectNextPress()
  lastInput.set(InputMethod.MOUSE)
  for (const type of types) element.dispatchEvent(new MouseEvent(type, { bubbles: true }))
}

export const click = (element: Element) =>
  point(element, 'mousemove', 'mousedown', 'mouseup', 'click')

/** The states that an element shows, as its modifier classes. */
export const stateOf = (element: Element) =>
  ['selected', 'hovered', 'pressed', 'focused', 'disabled'].filter((state) =>
    element.classList.contains(state),
  )
