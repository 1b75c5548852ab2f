import { useEffect, useLayoutEffect, useMemo, useRef, type ReactNode } from 'react'
import { useIsLastInputFocus } from '@pallix/device-information'
import {
  createStaticFacet,
  useFacetEffect,
  useFacetLayoutEffect,
  useFacetMap,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import {
  FocusOrigin,
  getFreshTree,
  ROOT_NODE_ID,
  type ButtonType,
  type FocusIdentity,
  type FocusTree,
} from '@pallix/navigation-focus-tree'
import {
  FocusedIdProvider,
  lastFocusOriginContext,
  PathContext,
  setFocusedIdContext,
} from '../contexts/focus'
import { FocusTreeAPIProvider } from '../contexts/focusTreeAPI'
import {
  AvailableInputLegendsProvider,
  ButtonMapProvider,
  CursorAPIProvider,
  InvokeCurrentCallbackProvider,
  keyboardGamepadMapContext,
} from '../contexts/input'
import { ToggleNavigationProvider } from '../contexts/navigation'
import {
  DEFAULT_KEYBOARD_GAMEPAD_MAP,
  invertKeyboardMap,
  type KeyboardGamepadMap,
  type KeyToGamepad,
} from '../keyboardMap'
import { isKeyboardTaken } from '../isKeyboardTaken'
import { notePointer } from '../presses'
import { useObservedProps } from '../useObservedProps'
import { createFocusKeeper } from './createFocusKeeper'
import { createInput } from './createInput'

/** Connects the sources of input; returns what disconnects them. */
export type GamepadDriver = (
  onPress: (button: ButtonType, origin?: FocusOrigin) => void,
  /** Takes left stick x and y, then right stick x and y. */
  onWiggle: (axes: readonly number[]) => void,
  swapABButtons: boolean,
  swapXYButtons: boolean,
  /** Follows the keyboard map; to be read at every key. */
  keyToGamepad: { readonly current: KeyToGamepad | undefined },
) => () => void

export interface GamepadProviderProps {
  driver: GamepadDriver
  /** A new tree when not given. */
  initialFocusTree?: FocusTree
  initialFocusedId?: FocusIdentity
  /** Lets the location ask for focus, also for an item that is not there yet. */
  notifyFocusRequest?: (focus: (id: FocusIdentity) => void) => () => void
  onFocusedIdChange?: (focused: FocusIdentity) => void
  onFocusTreeChange?: (tree: FocusTree) => void
  /** Told when there is nothing to go to in the pressed direction. */
  onFocusedIdChangeFail?: () => void
  /** The player's settings, for legends; the game swaps what it sends. */
  swapABButtons?: Facet<boolean>
  swapXYButtons?: Facet<boolean>
  /** While true, what takes focus jumps into view instead of gliding. */
  disabledTransition?: Facet<boolean>
  /** Only the first value counts; screens change it through its context. */
  keyboardGamepadMap?: KeyboardGamepadMap
  children?: ReactNode
}

const no = createStaticFacet(false)
const INITIAL_PATH = [ROOT_NODE_ID]

/**
 * Owns the page's focus tree and its focus, and turns input into moves and presses. Nothing that it
 * provides ever changes identity, so that a move of focus renders nobody.
 */
export function GamepadProvider({
  driver,
  initialFocusTree,
  initialFocusedId,
  notifyFocusRequest,
  onFocusedIdChange,
  onFocusTreeChange,
  onFocusedIdChangeFail,
  swapABButtons = no,
  swapXYButtons = no,
  disabledTransition = no,
  keyboardGamepadMap = DEFAULT_KEYBOARD_GAMEPAD_MAP,
  children,
}: GamepadProviderProps) {
  const isLastInputFocus = useIsLastInputFocus()
  const latest = {
    isLastInputFocus,
    disabledTransition,
    onFocusedIdChange,
    onFocusTreeChange,
    onFocusedIdChangeFail,
  }
  const surroundings = useRef(latest)
  surroundings.current = latest

  const { keeper, input, api } = useMemo(() => {
    const keeper = createFocusKeeper(
      initialFocusTree ?? getFreshTree(),
      initialFocusedId,
      surroundings,
    )
    const input = createInput(keeper, surroundings)
    return { keeper, input, api: { current: { ...keeper.api, press: input.press } } }
    // A later initial focus is too late.
  }, [initialFocusTree])

  // Landmarks below put their nodes while they render, and each of them may move focus. Both facets
  // must be live by then: a derived facet that nobody observes has no value.
  useObservedProps({ isLastInputFocus, disabledTransition }, () => {}, [])

  const [isNavigationDisabled, setIsNavigationDisabled] = useFacetState(false)
  const [keyboardMap, setKeyboardMap] = useFacetState<KeyboardGamepadMap>(keyboardGamepadMap)
  const keyToGamepad = useRef<KeyToGamepad>()

  useFacetLayoutEffect(
    (isNavigationDisabled, swapABButtons, swapXYButtons) => {
      if (isNavigationDisabled) return undefined
      const { onPress, onWiggle, cancelPending } = input
      const disconnect = driver(onPress, onWiggle, swapABButtons, swapXYButtons, keyToGamepad)
      return () => {
        disconnect()
        cancelPending()
      }
    },
    [driver, input],
    [isNavigationDisabled, swapABButtons, swapXYButtons],
  )

  useLayoutEffect(
    () => notifyFocusRequest?.((id) => void keeper.requestFocus(id, FocusOrigin.URL)),
    [notifyFocusRequest, keeper],
  )

  useEffect(() => {
    window.addEventListener('mousemove', notePointer, { passive: true })
    return () => window.removeEventListener('mousemove', notePointer)
  }, [])

  // The first key after the mouse moves focus before the keyboard counts as used, and so scrolls
  // only here. A player who types after a click sees the field already.
  useFacetEffect(
    () => {
      if (!isKeyboardTaken()) keeper.scrollIntoView()
    },
    [keeper],
    [isLastInputFocus],
  )

  useFacetEffect(
    (map) => {
      keyToGamepad.current = invertKeyboardMap(map)
    },
    [],
    [keyboardMap],
  )

  const buttonMap = useFacetMap(
    (swapABButtons, swapXYButtons) => ({ swapABButtons, swapXYButtons }),
    [],
    [swapABButtons, swapXYButtons],
  )
  const keyboardMapPair = useMemo(
    () => [keyboardMap, setKeyboardMap] as const,
    [keyboardMap, setKeyboardMap],
  )

  return (
    <ToggleNavigationProvider
      isNavigationDisabledFacet={isNavigationDisabled}
      setIsNavigationDisabled={setIsNavigationDisabled}
    >
      <PathContext.Provider value={INITIAL_PATH}>
        <keyboardGamepadMapContext.Provider value={keyboardMapPair}>
          <setFocusedIdContext.Provider value={keeper.setFocusedId}>
            <lastFocusOriginContext.Provider value={keeper.lastFocusOrigin}>
              <ButtonMapProvider value={buttonMap}>
                <FocusTreeAPIProvider value={api}>
                  <CursorAPIProvider value={input.cursor}>
                    <AvailableInputLegendsProvider value={keeper.inputLegends}>
                      <InvokeCurrentCallbackProvider value={input.invokeCurrentCallback}>
                        <FocusedIdProvider value={keeper.focusedId}>{children}</FocusedIdProvider>
                      </InvokeCurrentCallbackProvider>
                    </AvailableInputLegendsProvider>
                  </CursorAPIProvider>
                </FocusTreeAPIProvider>
              </ButtonMapProvider>
            </lastFocusOriginContext.Provider>
          </setFocusedIdContext.Provider>
        </keyboardGamepadMapContext.Provider>
      </PathContext.Provider>
    </ToggleNavigationProvider>
  )
}
