import { NO_VALUE } from '@pallix/vessa'
import type { ButtonType } from './buttons'
import {
  isAvailableFocusableOrEnabledNonFocusable,
  isBindingLandmark,
  isDelegatingLandmark,
  isFocusable,
  isFocusableEnabled,
  isFocusTreeNodeEnabled,
  isRoot,
} from './predicates'
import {
  FocusTreeNodeType,
  type BindingLandmark,
  type DelegatingLandmark,
  type DelegationOrigin,
  type FocusIdentity,
  type FocusTree,
  type FocusTreeNode,
  type ItemNode,
  type LandmarkNode,
  type NewFocusSuggestion,
  type RootNode,
  type Shortcut,
} from './types'

// Queries that need no layout. They change nothing, and accept ids and aliases that the tree does
// not hold.

export function getIdFromAliasOrId(tree: FocusTree, aliasOrId: FocusIdentity): number | undefined {
  if (typeof aliasOrId === 'string') return tree.aliases.get(aliasOrId)
  return tree.elements.has(aliasOrId) ? aliasOrId : undefined
}

export function getElement(tree: FocusTree, aliasOrId: FocusIdentity): FocusTreeNode | undefined {
  const id = getIdFromAliasOrId(tree, aliasOrId)
  return id === undefined ? undefined : tree.elements.get(id)
}

/** Every node with the alias, its owner first: screens that overlap may use the same names. */
export function getAliasHolderIds(tree: FocusTree, alias: string): number[] {
  const ownerId = tree.aliases.get(alias)
  if (ownerId === undefined) return []
  const shadowed = tree.shadowedAliases.get(alias)
  return shadowed ? [ownerId, ...[...shadowed].reverse()] : [ownerId]
}

/** An empty alias names nothing. */
export function getAlias(tree: FocusTree, id: number): string | undefined {
  const node = tree.elements.get(id)
  return (node && isFocusable(node) && node.alias) || undefined
}

/** Parent first. */
export function getAncestorIds(tree: FocusTree, id: number): number[] {
  const ancestorIds: number[] = []
  let ancestorId = tree.parents.get(id)
  while (ancestorId !== undefined) {
    ancestorIds.push(ancestorId)
    ancestorId = tree.parents.get(ancestorId)
  }
  return ancestorIds
}

/** A node is not its own ancestor. */
export function isAncestorOf(tree: FocusTree, ancestorId: number, id: number): boolean {
  let parentId = tree.parents.get(id)
  while (parentId !== undefined && parentId !== ancestorId) parentId = tree.parents.get(parentId)
  return parentId !== undefined
}

export function hasAnyAncestorWithId(tree: FocusTree, id: number, ancestorId: number): boolean {
  return isAncestorOf(tree, ancestorId, id)
}

export function getDirectParent(tree: FocusTree, id: number): FocusTreeNode | null {
  const parentId = tree.parents.get(id)
  return (parentId !== undefined && tree.elements.get(parentId)) || null
}

/** Makes a query for the nearest ancestor that passes the test; it ends where the chain is broken. */
export function getClosestAncestorIdGetter(test: (node: FocusTreeNode) => boolean) {
  return (tree: FocusTree, id: number): number | null => {
    let node = getDirectParent(tree, id)
    while (node && !test(node)) node = getDirectParent(tree, node.id)
    return node && node.id
  }
}

const getDelegatingAncestorId = getClosestAncestorIdGetter(
  (node) => isRoot(node) || isDelegatingLandmark(node),
)

export function getClosestDelegatingAncestor(
  tree: FocusTree,
  id: number,
): DelegatingLandmark | RootNode | null {
  const ancestorId = getDelegatingAncestorId(tree, id)
  const ancestor = ancestorId === null ? null : tree.elements.get(ancestorId)
  return isRoot(ancestor) || isDelegatingLandmark(ancestor) ? ancestor : null
}

/** A parent that has not been put yet, since it waits for its props, counts as disabled. */
export function isAnyAncestorDisabled(tree: FocusTree, id: number): boolean {
  const parentId = tree.parents.get(id)
  if (parentId === undefined) return false
  const parent = tree.elements.get(parentId)
  return !parent || !isFocusTreeNodeEnabled(parent) || isAnyAncestorDisabled(tree, parentId)
}

export const getBindingAncestorId = getClosestAncestorIdGetter(isBindingLandmark)

export const getScrollableAncestorId = getClosestAncestorIdGetter(
  (node) => node.type === FocusTreeNodeType.LANDMARK && node.scrollAxis !== undefined,
)

/** Whether the candidate lies inside a delegating landmark that the focused node is not inside. */
export function doesAnyNonSharedAncestorDelegateFocus(
  tree: FocusTree,
  candidateId: number,
  focusedId: number,
): boolean {
  return getAncestorIds(tree, candidateId).some(
    (id) => isDelegatingLandmark(tree.elements.get(id)) && !isAncestorOf(tree, id, focusedId),
  )
}

/** Landmarks above the node that are on screen, nearest first. The root, without element, is not. */
export function getFocusableAncestorNodes(
  tree: FocusTree,
  id: number,
): (LandmarkNode | RootNode)[] {
  const nodes: (LandmarkNode | RootNode)[] = []
  let node = getDirectParent(tree, id)
  while (node) {
    if (
      (node.type === FocusTreeNodeType.LANDMARK || node.type === FocusTreeNodeType.ROOT) &&
      isFocusableEnabled(node)
    ) {
      nodes.push(node)
    }
    node = getDirectParent(tree, node.id)
  }
  return nodes
}

/**
 * Whether the node and all its ancestors let focus through. So nothing is enabled inside a
 * focusable landmark that has no element yet, or whose parent has gone.
 */
export function isNodeEnabled(tree: FocusTree, aliasOrId: FocusIdentity): boolean {
  let node = getElement(tree, aliasOrId)
  while (node) {
    if (isRoot(node)) return true
    if (!isAvailableFocusableOrEnabledNonFocusable(node)) return false
    const parentId = tree.parents.get(node.id)
    if (parentId === undefined) return true
    node = tree.elements.get(parentId)
  }
  return false
}

/** Looks only below the container: its own state and its ancestors' do not matter here. */
export function containerHasEnabledItems(
  tree: FocusTree,
  container: Exclude<FocusTreeNode, ItemNode>,
): boolean {
  for (const id of tree.children.get(container.id) ?? []) {
    const node = tree.elements.get(id)
    if (!node || !isAvailableFocusableOrEnabledNonFocusable(node)) continue
    if (node.type === FocusTreeNodeType.ITEM || containerHasEnabledItems(tree, node)) return true
  }
  return false
}

export function doesDynastyHaveAnyEnabledItems(
  tree: FocusTree,
  dynasty: ReadonlySet<number>,
): boolean {
  for (const id of dynasty) {
    const node = tree.elements.get(id)
    const canTakeFocus = node?.type === FocusTreeNodeType.ITEM || isDelegatingLandmark(node)
    if (canTakeFocus && isNodeEnabled(tree, id)) return true
  }
  return false
}

export function getEnabledBindingLandmarkDescendantIds(
  tree: FocusTree,
  id: number,
): number[] | undefined {
  const ids = tree.bindingLandmarkDescendants.get(id)
  return ids && [...ids].filter((descendantId) => isNodeEnabled(tree, descendantId))
}

/** Looks at the first enabled descendant only, also when it has stopped binding. */
export function getEnabledBindingLandmarkDescendant(
  tree: FocusTree,
  id: number,
): BindingLandmark | undefined {
  const firstId = getEnabledBindingLandmarkDescendantIds(tree, id)?.[0]
  const node = firstId === undefined ? undefined : tree.elements.get(firstId)
  return isBindingLandmark(node) ? node : undefined
}

/** Asks the nearest enabled delegating node, beginning with the given node, where focus goes. */
export function getDelegatedFocusFromAncestor(
  tree: FocusTree,
  aliasOrId: FocusIdentity,
  delegationOrigin: DelegationOrigin,
): NewFocusSuggestion | undefined {
  let node: FocusTreeNode | null | undefined = getElement(tree, aliasOrId)
  while (node) {
    if (isRoot(node) || canDelegate(tree, node)) {
      const suggestion = node.getDelegatedFocus({ delegationOrigin })
      return suggestion === NO_VALUE ? undefined : suggestion
    }
    node = getDirectParent(tree, node.id)
  }
  return undefined
}

function canDelegate(tree: FocusTree, node: FocusTreeNode): node is DelegatingLandmark {
  return isDelegatingLandmark(node) && isNodeEnabled(tree, node.id) && !isAbandoned(tree, node)
}

/** An empty landmark that releases focus when empty, or lies in a landmark that does. */
export const isAbandoned = (tree: FocusTree, node: FocusTreeNode): boolean =>
  node.type === FocusTreeNodeType.LANDMARK &&
  [node.id, ...getAncestorIds(tree, node.id)].some((id) => {
    const part = tree.elements.get(id)
    return part?.type === FocusTreeNodeType.LANDMARK && part.releasesFocusWhenEmpty === true
  }) &&
  !containerHasEnabledItems(tree, node)

/**
 * The shortcut that a button reaches from a node: its own, else the nearest enabled ancestor's.
 * Nothing beyond a binding landmark applies, even while that landmark is disabled.
 */
export function getShortcut(tree: FocusTree, id: number, button: ButtonType): Shortcut | undefined {
  let node: FocusTreeNode | null | undefined = tree.elements.get(id)
  while (node) {
    const shortcut = tree.shortcuts.get(node.id)?.get(button)
    if (shortcut && isNodeEnabled(tree, node.id)) return shortcut
    if (isBindingLandmark(node)) return undefined
    node = getDirectParent(tree, node.id)
  }
  return undefined
}

export function getShortcutHandler(
  tree: FocusTree,
  id: number,
  button: ButtonType,
): (() => void) | undefined {
  return getShortcut(tree, id, button)?.callback
}
