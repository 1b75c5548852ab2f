import { createContext, useContext } from 'react'
import type { TextInputChange } from './keyboardCallbacks'

const inputChangesOverrideContext = createContext<TextInputChange | undefined>(undefined)

/** Stands in where the game tells of an edit but not what it was. */
export const InputChangesOverrideProvider = inputChangesOverrideContext.Provider
export const useInputChangesOverride = () => useContext(inputChangesOverrideContext)
