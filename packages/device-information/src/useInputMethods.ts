/*
 * Derives yes-or-no facets about input from the last used method, the supported methods and the
 * platform. The last input feeds two memories, one for pointer methods and one for focus methods;
 * a method that is not of a memory's kind leaves it as it was. Each answer is then a test on one
 * of four facets: the two memories, the last input or the supported list.
 */
import { useMemo, useRef } from 'react'
import {
  defaultEqualityCheck,
  mapFacetsCached,
  mapFacetsLightweight,
  useFacetEffect,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import type { InputMethods } from './contexts'
import {
  getDefaultFocusInput,
  getDefaultPointerInput,
  isFocusInputMethod,
  isPointerInputMethod,
} from './platformFacts'
import { InputMethod, type Platform } from './vocabulary'

type MaybeInput = InputMethod | null

/**
 * Remembers the last used method of one kind. It starts from the platform's default once the
 * platform is known, and from then on follows what the player uses.
 */
function useMethodOfKind(
  isOfKind: (method: MaybeInput) => boolean,
  getDefault: (lastInput: MaybeInput, platform: Platform) => MaybeInput,
  lastInput: Facet<MaybeInput>,
  platform: Facet<Platform>,
): Facet<MaybeInput> {
  // Null until the effect has run for the first time, so the availability answers are false up to
  // then.
  const [method, setMethod] = useFacetState<MaybeInput>(null)
  // A ref rather than state, because noting the start must not cause another render.
  const hasStarted = useRef(false)

  useFacetEffect(
    (lastInput, platform) => {
      // The default is chosen once. A later change of platform does not bring it back, since the
      // player may have used something else by then.
      if (!hasStarted.current) {
        hasStarted.current = true
        setMethod(getDefault(lastInput, platform))
      } else if (isOfKind(lastInput)) {
        // After MOUSE, a GAMEPAD input leaves the pointer method at MOUSE, while the focus method
        // becomes GAMEPAD.
        setMethod(lastInput)
      }
    },
    [isOfKind, getDefault, setMethod],
    [lastInput, platform],
  )
  return method
}

export function usePointerInputMethodState(
  lastInput: Facet<MaybeInput>,
  platform: Facet<Platform>,
): Facet<MaybeInput> {
  return useMethodOfKind(isPointerInputMethod, getDefaultPointerInput, lastInput, platform)
}

export function useFocusInputMethodState(
  lastInput: Facet<MaybeInput>,
  platform: Facet<Platform>,
): Facet<MaybeInput> {
  return useMethodOfKind(isFocusInputMethod, getDefaultFocusInput, lastInput, platform)
}

/**
 * One yes-or-no answer, computed once for all who watch it. It can be read before anybody watches:
 * the focus tree asks for the last input while the first render is still going on.
 */
function answer<T>(source: Facet<T>, test: (value: T) => boolean): Facet<boolean> {
  // The equality check keeps watchers from being told again when the source changes but the answer
  // does not.
  const shared = mapFacetsCached([source], test, defaultEqualityCheck)
  const fresh = mapFacetsLightweight([source], test)
  // Reading goes through the uncached mapping, which works out the answer from the source at that
  // moment; watching goes through the shared one.
  return { get: () => fresh.get(), observe: (listener) => shared.observe(listener) }
}

const is = (method: InputMethod) => (current: MaybeInput) => current === method
/**
 * Compared with null because GAMEPAD is 0, which a plain truth test would take for no input.
 */
const isAny = (current: MaybeInput) => current !== null
const has = (method: InputMethod) => (methods: readonly InputMethod[]) => methods.includes(method)

export function useInputMethods(
  lastInput: Facet<MaybeInput>,
  supported: Facet<readonly InputMethod[]>,
  platform: Facet<Platform>,
): InputMethods {
  const pointer = usePointerInputMethodState(lastInput, platform)
  const focus = useFocusInputMethodState(lastInput, platform)

  // The facets are built once per set of sources. New ones on each render would lose the shared
  // computation and make watchers subscribe again.
  return useMemo(
    () => ({
      isPointerInputMouse: answer(pointer, is(InputMethod.MOUSE)),
      isPointerInputTouch: answer(pointer, is(InputMethod.TOUCH)),
      isPointerInputAvailable: answer(pointer, isAny),
      isFocusInputGamepad: answer(focus, is(InputMethod.GAMEPAD)),
      isFocusInputKeyboard: answer(focus, is(InputMethod.KEYBOARD)),
      isFocusInputAvailable: answer(focus, isAny),
      isLastInputMouse: answer(lastInput, is(InputMethod.MOUSE)),
      isLastInputTouch: answer(lastInput, is(InputMethod.TOUCH)),
      isLastInputGamepad: answer(lastInput, is(InputMethod.GAMEPAD)),
      isLastInputKeyboard: answer(lastInput, is(InputMethod.KEYBOARD)),
      isLastInputPointer: answer(lastInput, isPointerInputMethod),
      isLastInputFocus: answer(lastInput, isFocusInputMethod),
      isGamepadSupported: answer(supported, has(InputMethod.GAMEPAD)),
      isKeyboardSupported: answer(supported, has(InputMethod.KEYBOARD)),
      isMouseSupported: answer(supported, has(InputMethod.MOUSE)),
      isTouchSupported: answer(supported, has(InputMethod.TOUCH)),
      isPointerSupported: answer(supported, (methods) => methods.some(isPointerInputMethod)),
      isFocusSupported: answer(supported, (methods) => methods.some(isFocusInputMethod)),
    }),
    [pointer, focus, lastInput, supported],
  )
}
