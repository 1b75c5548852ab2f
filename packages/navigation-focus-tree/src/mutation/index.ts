import type { FocusTree } from '../types'

export { handleMissingRefErrors, handleTreeStateErrors } from './diagnostics'
export { trimArrayEnd } from './grid'
export { putFocusable, putFocusTreeNode, putNonFocusable } from './putFocusTreeNode'
export { removeFocusTreeNode } from './removeFocusTreeNode'
export { putShortcut, removeShortcut } from './shortcuts'

/** The next arrow press begins a new run from wherever focus is then. */
export function resetNavigationDirection(tree: FocusTree): void {
  tree.lastDirectionChange = undefined
}
