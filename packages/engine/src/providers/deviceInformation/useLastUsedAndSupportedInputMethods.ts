import { useCallback, useMemo, useRef, type RefObject } from 'react'
import { InputMethod } from '@pallix/device-information'
import { slice } from '@pallix/gameface-hacks'
import {
  NO_VALUE,
  shallowArrayEqualityCheck,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import {
  useGamepadDetection,
  useKeyboardDetection,
  useMouseDetection,
  useTouchDetection,
} from './detection'

export interface InputDetectionOptions {
  /** Detects mouse, touch and gamepad all the time instead of trusting the game's report. */
  trackAllUserInput?: boolean
}

/**
 * The game reports gamepad, mouse and touch, but never the keyboard, and only changes of its own
 * value. So the page detects the keyboard itself, and after it the return to the method before,
 * which for the game is no change. Nothing else is listened to.
 */
export function useLastUsedAndSupportedInputMethods(
  gameInputMethod: Facet<InputMethod | null>,
  gameInputMethods: Facet<ArrayLike<InputMethod>>,
  { trackAllUserInput }: InputDetectionOptions,
) {
  const { lastInputMethodUsed, setLastInputMethodUsed, previousInputMethod } =
    useLastInputMethodUsed(gameInputMethod)
  const { supportedInputMethods, setKeyboardIsSupported } =
    useSupportedInputMethods(gameInputMethods)

  const report = useMemo(
    () => ({
      keyboard: () => {
        setKeyboardIsSupported()
        setLastInputMethodUsed(InputMethod.KEYBOARD)
      },
      mouse: () => setLastInputMethodUsed(InputMethod.MOUSE),
      touch: () => setLastInputMethodUsed(InputMethod.TOUCH),
      gamepad: () => setLastInputMethodUsed(InputMethod.GAMEPAD),
    }),
    [setKeyboardIsSupported, setLastInputMethodUsed],
  )

  const isKeyboardAwaited = useFacetMap(
    (method) => method !== InputMethod.KEYBOARD,
    [],
    [lastInputMethodUsed],
  )
  const state = [
    lastInputMethodUsed,
    supportedInputMethods,
    previousInputMethod,
    trackAllUserInput,
  ] as const
  const isMouseAwaited = useShouldListenToInput(InputMethod.MOUSE, ...state)
  const isTouchAwaited = useShouldListenToInput(InputMethod.TOUCH, ...state)
  const isGamepadAwaited = useShouldListenToInput(InputMethod.GAMEPAD, ...state)

  useKeyboardDetection(isKeyboardAwaited, report.keyboard)
  useMouseDetection(isMouseAwaited, report.mouse, gameInputMethods)
  useTouchDetection(isTouchAwaited, report.touch)
  useGamepadDetection(isGamepadAwaited, report.gamepad)

  return { lastInputMethodUsed, supportedInputMethods }
}

/** Follows the game's report and whatever else is set; remembers the method before the last. */
export function useLastInputMethodUsed(gameInputMethod: Facet<InputMethod | null>) {
  const previousInputMethod = useRef<InputMethod | null>(null)
  const [lastInputMethodUsed] = useFacetState<InputMethod | null>(null)

  const setLastInputMethodUsed = useCallback(
    (method: InputMethod) => {
      const current = lastInputMethodUsed.get()
      if (method === current) return
      // First, because what recomputes at the change below reads it.
      previousInputMethod.current = current === NO_VALUE ? null : current
      lastInputMethodUsed.set(method)
    },
    [lastInputMethodUsed],
  )
  useFacetEffect(
    (method) => {
      if (method !== null && method !== undefined) setLastInputMethodUsed(method)
    },
    [setLastInputMethodUsed],
    [gameInputMethod],
  )
  return { lastInputMethodUsed, setLastInputMethodUsed, previousInputMethod }
}

/** The game's list, with the keyboard at its end once a key has been used. */
export function useSupportedInputMethods(gameInputMethods: Facet<ArrayLike<InputMethod>>) {
  const isKeyboardSupported = useRef(false)
  const [supportedInputMethods, setSupportedInputMethods] = useFacetState<readonly InputMethod[]>(
    [],
    shallowArrayEqualityCheck,
  )

  useFacetEffect(
    (methods) => {
      const copy = slice(methods)
      if (isKeyboardSupported.current) copy.push(InputMethod.KEYBOARD)
      setSupportedInputMethods(copy)
    },
    [setSupportedInputMethods],
    [gameInputMethods],
  )
  const setKeyboardIsSupported = useCallback(() => {
    if (isKeyboardSupported.current) return
    isKeyboardSupported.current = true
    setSupportedInputMethods((methods) => [...methods, InputMethod.KEYBOARD])
  }, [setSupportedInputMethods])

  return { supportedInputMethods, setKeyboardIsSupported }
}

/** True while the game would not report a return to this method: it was in use before the keyboard. */
export function useShouldListenToInput(
  method: InputMethod,
  lastInputMethodUsed: Facet<InputMethod | null>,
  supportedInputMethods: Facet<readonly InputMethod[]>,
  previousInputMethod: RefObject<InputMethod | null>,
  override = false,
): Facet<boolean> {
  return useFacetMap(
    (last, supported) =>
      override ||
      (last === InputMethod.KEYBOARD &&
        previousInputMethod.current === method &&
        supported.includes(method)),
    [method, override, previousInputMethod],
    [lastInputMethodUsed, supportedInputMethods],
  )
}
