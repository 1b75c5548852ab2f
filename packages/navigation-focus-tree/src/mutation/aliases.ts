import { isFocusable } from '../predicates'
import { rememberById } from '../succession'
import type { FocusIdentity, FocusTree, FocusTreeNode } from '../types'

// Two screens can hold one alias at the same time: a leaving and an entering one overlap, and
// hidden ones stay mounted. The latest holder owns the name; when it goes, the latest of the others
// gets it back, or focus could no longer rest on them.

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

/** Answers the name by which focus now knows the node, or nothing when that has not changed. */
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
