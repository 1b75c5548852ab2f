import type { ButtonType } from '../buttons'
import type { CurrentFocus, FocusTree, FocusTreeNode, NewFocusSuggestion, Shortcut } from '../types'

// Signatures only for now; the bodies follow.
export declare function putFocusTreeNode(
  tree: FocusTree,
  node: FocusTreeNode,
  parentId: number | undefined,
  currentFocus: CurrentFocus,
  shouldSuggestNewFocus: boolean,
): NewFocusSuggestion | undefined

export declare function removeFocusTreeNode(
  tree: FocusTree,
  id: number,
  currentFocus: CurrentFocus,
): NewFocusSuggestion | undefined

export declare function putShortcut(
  tree: FocusTree,
  id: number,
  button: ButtonType,
  shortcut: Shortcut,
): void

export declare function removeShortcut(tree: FocusTree, id: number, button: ButtonType): void

export declare function resetNavigationDirection(tree: FocusTree): void
