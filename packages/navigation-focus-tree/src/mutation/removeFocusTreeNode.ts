import { getDelegatedFocusOnBindingLandmarkRemoved } from '../delegation/bindingLandmarks'
import { getDelegatedFocusOnRemovalIfFocusWithin } from '../delegation/removalRules'
import type { CurrentFocus, FocusTree, NewFocusSuggestion } from '../types'
import { getRegisteredAlias, removeAlias } from './aliases'
import { removeFromBindingListInTree, removeFromClosestDelegatingAncestors } from './dynasty'
import { removeItemFromGridInTree } from './grid'

/**
 * Removes a node and returns where focus should go because of that, if anywhere. The nodes below it
 * stay, no longer enabled, until they are removed themselves.
 */
export function removeFocusTreeNode(
  tree: FocusTree,
  id: number,
  currentFocus: CurrentFocus,
): NewFocusSuggestion | undefined {
  const node = tree.elements.get(id)
  if (!node) return undefined
  const parentId = tree.parents.get(id)

  // Read while the node's alias still leads to it.
  const delegateFocusIfFocusWithin = getDelegatedFocusOnRemovalIfFocusWithin(
    tree,
    node,
    currentFocus,
    parentId,
  )

  const alias = getRegisteredAlias(node)
  if (alias !== undefined) removeAlias(tree, alias, id)

  if (parentId !== undefined) {
    const parentNode = tree.elements.get(parentId)
    const siblings = tree.children.get(parentId)
    siblings?.delete(id)
    if (!parentNode && siblings?.size === 0) tree.children.delete(parentId)
    removeItemFromGridInTree(tree, node, parentNode)
    // Finds the ancestor through the parent link, which therefore goes last.
    removeFromClosestDelegatingAncestors(tree, id)
    removeFromBindingListInTree(tree, node)
    tree.parents.delete(id)
  }

  tree.elements.delete(id)
  tree.shortcuts.delete(id)
  tree.grids.delete(id)
  tree.dynasty.delete(id)
  tree.bindingLandmarkDescendants.delete(id)
  if (tree.children.get(id)?.size === 0) tree.children.delete(id)

  return getDelegatedFocusOnBindingLandmarkRemoved(tree, node) ?? delegateFocusIfFocusWithin()
}
