import { createContext, useContext } from 'react'
import { createFacetContext, createStaticFacet, useFacetEffect, type Facet } from '@pallix/vessa'
import { ButtonType } from '@pallix/navigation-focus-tree'
import { noop } from 'es-toolkit'
import { DEFAULT_KEYBOARD_GAMEPAD_MAP, type KeyboardGamepadMap } from '../keyboardMap'

export type KeyboardGamepadMapPair = readonly [
  map: Facet<KeyboardGamepadMap>,
  setMap: (map: KeyboardGamepadMap) => void,
]

export const keyboardGamepadMapContext = createContext<KeyboardGamepadMapPair>([
  createStaticFacet(DEFAULT_KEYBOARD_GAMEPAD_MAP),
  noop,
])
export const useKeyboardGamepadMap = () => useContext(keyboardGamepadMapContext)

/** Puts a screen's own keyboard map in force while it shows; the map stays when it goes. */
export function useSetKeyboardGamepadMap(map: KeyboardGamepadMap, hidden: Facet<boolean>): void {
  const [, setMap] = useKeyboardGamepadMap()
  useFacetEffect(
    (hidden) => {
      if (hidden !== true) setMap(map)
    },
    [setMap, map],
    [hidden],
  )
}

/** The player's swapped gamepad buttons. The game swaps what it sends; legends swap what they name. */
export interface ButtonMap {
  swapABButtons: boolean
  swapXYButtons: boolean
}

/** The gamepad button that a player presses for an action, where another one acts for it. */
export function buttonToPress(
  action: ButtonType,
  { swapABButtons, swapXYButtons }: ButtonMap,
): ButtonType {
  const { A, B, X, Y } = ButtonType
  if (swapABButtons && (action === A || action === B)) return action === A ? B : A
  if (swapXYButtons && (action === X || action === Y)) return action === X ? Y : X
  return action
}

const buttonMapContext = createFacetContext<ButtonMap>({
  swapABButtons: false,
  swapXYButtons: false,
})
export const ButtonMapProvider = buttonMapContext.Provider
export const useButtonMap = () => useContext(buttonMapContext)

/** What each button would do now, as far as it has a legend, in the order of the legend bar. */
export type InputLegends = Readonly<Partial<Record<ButtonType, string>>>

export const availableInputLegendsContext = createFacetContext<InputLegends>({})
export const AvailableInputLegendsProvider = availableInputLegendsContext.Provider
export const useAvailableInputLegends = () => useContext(availableInputLegendsContext)

/** Runs what a button would do now, for legends that can be clicked. */
export type InvokeCurrentCallback = (button: ButtonType) => void

export const invokeCurrentCallbackContext = createContext<InvokeCurrentCallback | undefined>(
  undefined,
)
export const InvokeCurrentCallbackProvider = invokeCurrentCallbackContext.Provider
export const useInputLegendCallback = () => useContext(invokeCurrentCallbackContext)

export interface CursorAPI {
  /** Told the four stick values of every stick event; returns its remover. */
  addAnalogListener: (listener: (axes: readonly number[]) => void) => () => void
  /** Told every pressed button; returns its remover. */
  addDigitalListener: (listener: (button: ButtonType) => void) => () => void
  clickAtPoint: (x: number, y: number) => void
  focusAtPoint: (x: number, y: number) => void
}

export const CursorAPIContext = createContext<CursorAPI>({
  addAnalogListener: () => noop,
  addDigitalListener: () => noop,
  clickAtPoint: noop,
  focusAtPoint: noop,
})
export const CursorAPIProvider = CursorAPIContext.Provider
