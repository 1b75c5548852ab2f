import { createContext, useContext } from 'react'

export interface InputState {
  hovered: boolean
  pressState: string
  focused: boolean
}

const inputStateOverrideContext = createContext<InputState | null>(null)

/** Makes items look as told, for pictures of their states. They behave as ever. */
export const InputStateOverride = inputStateOverrideContext.Provider
export const useInputStateOverride = () => useContext(inputStateOverrideContext)
