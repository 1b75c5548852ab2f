import { isFocusable } from '../predicates'
import { rememberById } from '../succession'
import type { FocusIdentity, FocusTree, FocusTreeNode } from '../types'

// Two screens can use the same alias: they overlap while they change places, and hidden screens
// stay mounted. The latest node owns the alias. When it goes, the node before it gets the alias
// back, or that node could no longer hold focus.

export function addAlias(tree: FocusTree, alias: string, id: number): void {
  const owner = tree.aliases.get(alias)
  if (owner !== undefined) {
    const shadowed = tree.shadowedAliases.get(alias)
    if (shadowed) shadowed.push(owner)
    else tree.shadowedAliases.set(alias, [owner])
  }
  tree.aliases.set(alias, id)
}

export function removeAlias(tree: FocusTree, alias: string, id: number): void {
  const shadowed = tree.shadowedAliases.get(alias) ?? []
  if (tree.aliases.get(alias) === id) {
    const heir = shadowed.pop()
    if (heir === undefined) tree.aliases.delete(alias)
    else tree.aliases.set(alias, heir)
  } else {
    const index = shadowed.indexOf(id)
    if (index >= 0) shadowed.splice(index, 1)
  }
  if (shadowed.length === 0) tree.shadowedAliases.delete(alias)
}

export function getRegisteredAlias(node: FocusTreeNode): string | undefined {
  return (isFocusable(node) && node.alias) || undefined
}

/** Returns the node's new focus identity, or nothing when its alias has not changed. */
export function putAliasForNode(
  tree: FocusTree,
  previousNode: FocusTreeNode,
  node: FocusTreeNode,
): FocusIdentity | undefined {
  const oldAlias = getRegisteredAlias(previousNode)
  const newAlias = getRegisteredAlias(node)
  if (oldAlias === newAlias) return undefined
  for (const alias of [oldAlias, newAlias]) {
    const ownerId = alias === undefined ? undefined : tree.aliases.get(alias)
    if (alias !== undefined && ownerId !== undefined) rememberById(tree, ownerId, alias)
  }
  if (oldAlias !== undefined) removeAlias(tree, oldAlias, node.id)
  if (newAlias !== undefined) addAlias(tree, newAlias, node.id)
  return newAlias ?? node.id
}
