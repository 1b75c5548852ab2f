/*
 * Keeps a list of item ids per grid landmark, indexed by grid position and possibly with gaps.
 * Putting an item fills its slot; removing it clears the slot and shortens the list.
 */
import { FocusTreeNodeType, type FocusTree, type FocusTreeNode } from '../types'

function isGridLandmark(node: FocusTreeNode | undefined): node is FocusTreeNode {
  return node?.type === FocusTreeNodeType.LANDMARK && node.isGrid === true
}

/** Drops the empty slots at the end of a list, in place. */
export function trimArrayEnd(list: unknown[]): void {
  // Holes, undefined and null all count as empty here, but an id of 0 does not.
  while (list.length > 0 && (list[list.length - 1] ?? null) === null) list.pop()
}

export function addItemToGridInTree(
  tree: FocusTree,
  node: FocusTreeNode,
  parentNode: FocusTreeNode | undefined,
): void {
  if (node.type !== FocusTreeNodeType.ITEM || !isGridLandmark(parentNode)) return
  if (node.focusGridIndex === undefined || node.focusGridIndex < 0) return
  const slots = tree.grids.get(parentNode.id) ?? []
  // Index 3 in an empty list gives length 4, with holes before it.
  slots[node.focusGridIndex] = node.id
  tree.grids.set(parentNode.id, slots)
}

export function removeItemFromGridInTree(
  tree: FocusTree,
  node: FocusTreeNode,
  parentNode: FocusTreeNode | undefined,
): void {
  if (node.type !== FocusTreeNodeType.ITEM || !isGridLandmark(parentNode)) return
  const slots = tree.grids.get(parentNode.id)
  const index = node.focusGridIndex
  // Another item may have taken the same index since, and it must keep the slot.
  if (!slots || index === undefined || slots[index] !== node.id) return
  slots[index] = undefined
  trimArrayEnd(slots)
}
