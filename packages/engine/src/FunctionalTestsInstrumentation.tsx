import { useEffect, type ReactNode } from 'react'
import { InputMethod } from '@pallix/device-information'
import { find } from '@pallix/gameface-hacks'
import { useGetFocusedId } from '@pallix/gamepad-visual'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { onEvent, onReturnValueEvent, trigger } from './bridge'
import { INPUT_FACET, inputFacet, type InputFacet } from './providers'

/** The game's input modes, as its tests send them. */
export enum InputMode {
  Undefined = 0,
  Mouse = 1,
  Touch = 2,
  GamePad = 3,
  MotionController = 4,
  Count = 5,
}

const inputMethods: Partial<Record<InputMode, InputMethod>> = {
  [InputMode.Mouse]: InputMethod.MOUSE,
  [InputMode.Touch]: InputMethod.TOUCH,
  [InputMode.GamePad]: InputMethod.GAMEPAD,
  [InputMode.MotionController]: InputMethod.MOTION,
}

/** Lets the game's automated tests ask what the page shows. Not part of delivered pages. */
export function FunctionalTestsInstrumentation({ children }: { children?: ReactNode }) {
  const getFocusedId = useGetFocusedId()
  const setInputMode = useFacetCallback(sendInputMode, [], [useSharedFacet(inputFacet)])

  useEffect(() => {
    const removers = [
      onReturnValueEvent('core:test:getFocusedId', () => getFocusedId()?.toString()),
      onReturnValueEvent('core:test:getElement', getDomElement),
      onEvent('core:test:setInputMode', setInputMode),
    ]
    return () => removers.forEach((remove) => remove())
  }, [getFocusedId, setInputMode])

  return <>{children}</>
}

/** Makes the page take the input method for changed, as if the game had said so. */
const sendInputMode =
  ({ swapABButtons, swapXYButtons }: InputFacet) =>
  (mode: InputMode) => {
    const currentInputType = inputMethods[mode]
    if (currentInputType === undefined) {
      console.warn(`Unable to map input method: ${mode}`)
      return
    }
    const input: InputFacet = { swapABButtons, swapXYButtons, currentInputType }
    trigger(`facet:updated:${INPUT_FACET}`, input)
  }

/** What the game is told of the first element with a test id; null when there is none. */
export function getDomElement(testId: string) {
  const element = find(
    document.querySelectorAll('[data-testid]'),
    (element) => element.getAttribute('data-testid') === testId,
  )
  if (!element) return null
  const { x, y, width, height } = element.getBoundingClientRect()
  return {
    testId,
    textContent: element.textContent ?? '',
    bounds: { x, y, width, height, __Type: 'core.BoundingBox' },
    __Type: 'core.DomElement',
  }
}
