import { isBindingLandmark, isDelegatingLandmark, isFocusable, isRoot } from '../predicates'
import { getClosestDelegatingAncestor } from '../queries'
import {
  FocusTreeNodeType,
  type DelegatingLandmark,
  type FocusTree,
  type FocusTreeNode,
  type RootNode,
} from '../types'

/** The node that will hand focus to a node being put; an update keeps its first parent. */
export function getClosestDelegatingAncestorToFocusTreeNode(
  tree: FocusTree,
  previousNode: FocusTreeNode | undefined,
  parentNode: FocusTreeNode | undefined,
): DelegatingLandmark | RootNode | null {
  if (previousNode) return getClosestDelegatingAncestor(tree, previousNode.id)
  if (isRoot(parentNode) || isDelegatingLandmark(parentNode)) return parentNode
  return parentNode ? getClosestDelegatingAncestor(tree, parentNode.id) : null
}

function addTo(sets: Map<number, Set<number>>, key: number, id: number): void {
  const set = sets.get(key)
  if (set) set.add(id)
  else sets.set(key, new Set([id]))
}

export function addChild(tree: FocusTree, parentId: number, id: number): void {
  addTo(tree.children, parentId, id)
  tree.parents.set(id, parentId)
}

export function updateDynasty(
  tree: FocusTree,
  node: FocusTreeNode,
  closestDelegatingAncestor: DelegatingLandmark | RootNode | null,
): void {
  if (closestDelegatingAncestor && isFocusable(node)) {
    addTo(tree.dynasty, closestDelegatingAncestor.id, node.id)
  }
}

/**
 * Adds the nodes below a node to a landmark's dynasty, where they were put first. The node is a
 * container in the landmark, or the landmark itself when it begins to delegate late.
 */
export function updateDynastyFromBelow(tree: FocusTree, landmarkId: number, nodeId: number): void {
  if (!tree.children.has(nodeId)) return
  const dynasty = tree.dynasty.get(landmarkId) ?? new Set()
  const addChildrenOf = (id: number) => {
    for (const childId of tree.children.get(id) ?? []) {
      dynasty.add(childId)
      if (!isDelegatingLandmark(tree.elements.get(childId))) addChildrenOf(childId)
    }
  }
  addChildrenOf(nodeId)
  tree.dynasty.set(landmarkId, dynasty)
}

/** Lists a new binding landmark with its ancestors, up to the next binding landmark. */
export function updateBindingLandmarkDescendants(
  tree: FocusTree,
  node: FocusTreeNode,
  parentId: number,
): void {
  if (!isBindingLandmark(node)) return
  let ancestorId: number | undefined = parentId
  while (ancestorId !== undefined) {
    const ancestor = tree.elements.get(ancestorId)
    if (!ancestor) return
    addTo(tree.bindingLandmarkDescendants, ancestorId, node.id)
    if (isBindingLandmark(ancestor)) return
    ancestorId = tree.parents.get(ancestorId)
  }
}

/**
 * Removes a node from its landmark's dynasty, and with it the nodes below, which no longer lead up
 * to the landmark. Memory keeps its aliases, so that an item is found again when it comes back.
 */
export function removeFromClosestDelegatingAncestors(tree: FocusTree, id: number): void {
  const ancestor = getClosestDelegatingAncestor(tree, id)
  if (!ancestor) return
  const dynasty = tree.dynasty.get(ancestor.id)
  const memories =
    ancestor.type === FocusTreeNodeType.LANDMARK
      ? Array.from(ancestor.delegationMemoryStack?.values() ?? [])
      : []
  const remove = (id: number) => {
    dynasty?.delete(id)
    for (const memory of memories) {
      const index = memory.indexOf(id)
      if (index >= 0) memory.splice(index, 1)
    }
    if (!isDelegatingLandmark(tree.elements.get(id))) tree.children.get(id)?.forEach(remove)
  }
  remove(id)
}

export function removeFromBindingListInTree(tree: FocusTree, node: FocusTreeNode): void {
  if (node.type !== FocusTreeNodeType.LANDMARK) return
  for (const ids of tree.bindingLandmarkDescendants.values()) ids.delete(node.id)
}
