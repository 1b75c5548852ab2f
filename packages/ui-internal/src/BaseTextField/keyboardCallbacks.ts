import { createContext, useContext } from 'react'

/** One edit of a text, as the game reports it. */
export interface TextInputChange {
  addedChars: string
  removedChars: string
  /** What the game refused to enter. */
  invalidChars: string
  index: number
}

export function createEmptyTextInputChange(): TextInputChange {
  return { addedChars: '', removedChars: '', invalidChars: '', index: -1 }
}

/** What the game's text entry tells; each subscription returns the function that ends it. */
export interface KeyboardCallbacks {
  changedCB: (listener: (change: TextInputChange) => void) => () => void
  submittedCB: (listener: () => void) => () => void
  dismissedCB: (listener: () => void) => () => void
  tabbedCB: (listener: () => void) => () => void
}

const keyboardCallbacksContext = createContext<KeyboardCallbacks | undefined>(undefined)

export const OnChangeProvider = keyboardCallbacksContext.Provider

/** Nothing outside a provider: there, nobody enters text. */
export function useKeyboardEventCallbacks(): KeyboardCallbacks | undefined {
  return useContext(keyboardCallbacksContext)
}
