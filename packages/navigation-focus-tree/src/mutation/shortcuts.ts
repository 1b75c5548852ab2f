import type { ButtonType } from '../buttons'
import type { FocusTree, Shortcut } from '../types'

/** A node holds one shortcut per button. The node itself may come later. */
export function putShortcut(
  tree: FocusTree,
  id: number,
  button: ButtonType,
  shortcut: Shortcut,
): void {
  const shortcuts = tree.shortcuts.get(id)
  if (shortcuts) shortcuts.set(button, shortcut)
  else tree.shortcuts.set(id, new Map([[button, shortcut]]))
}

export function removeShortcut(tree: FocusTree, id: number, button: ButtonType): void {
  const shortcuts = tree.shortcuts.get(id)
  shortcuts?.delete(button)
  if (shortcuts?.size === 0) tree.shortcuts.delete(id)
}
