import type { ReactNode } from 'react'
import { OnChangeProvider, type KeyboardCallbacks, type TextInputChange } from '@pallix/ui-internal'
import { onEvent } from '../bridge'

const keyboardCallbacks: KeyboardCallbacks = {
  changedCB: (callback) =>
    onEvent('core:keyboard:changed', (change: TextInputChange) =>
      // The game destroys its record as soon as this handler returns.
      callback({
        addedChars: String(change.addedChars),
        removedChars: String(change.removedChars),
        invalidChars: String(change.invalidChars),
        index: Number(change.index),
      }),
    ),
  submittedCB: (callback) => onEvent('core:keyboard:submitted', callback),
  dismissedCB: (callback) => onEvent('core:keyboard:dismissed', callback),
  tabbedCB: (callback) => onEvent('core:keyboard:tabbed', callback),
}

/** The game edits text fields itself; this lets them hear of it. */
export function TextFieldEngineProvider({ children }: { children?: ReactNode }) {
  return <OnChangeProvider value={keyboardCallbacks}>{children}</OnChangeProvider>
}
