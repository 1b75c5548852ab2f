import { ButtonType } from './buttons'
import {
  getAlias,
  getAliasHolderIds,
  getClosestAncestorIdGetter,
  getClosestDelegatingAncestor,
  getDirectParent,
  isNodeEnabled,
} from './queries'
import { FocusTreeNodeType, type FocusIdentity, type FocusTree } from './types'

// The rows of a list come, go and trade places. What focus and memory know of a row must then still
// mean the row that the player saw, or, when that has gone, its neighbour.

function getMemories(tree: FocusTree, id: number): FocusIdentity[][] {
  const landmark = getClosestDelegatingAncestor(tree, id)
  return landmark?.type === FocusTreeNodeType.LANDMARK
    ? Array.from(landmark.delegationMemoryStack?.values() ?? [])
    : []
}

const getRowId = getClosestAncestorIdGetter(
  (node) => node.type === FocusTreeNodeType.FOCUS_GROUP && node.isRow === true,
)

/**
 * The names by which a node is found again, the best first. In a row that belongs to a record an alias
 * counts the places, so it helps only once that row has gone.
 */
export function getNames(tree: FocusTree, id: number): readonly FocusIdentity[] {
  const alias = getAlias(tree, id)
  if (alias === undefined) return [id]
  return getRowId(tree, id) === null ? [alias] : [id, alias]
}

/**
 * Before a node loses its alias to another one. In a row that belongs to a record the alias counts the
 * places, and what was remembered by that name is the node. Elsewhere a name means whoever has it.
 */
export function rememberById(tree: FocusTree, id: number, alias: string): void {
  if (getRowId(tree, id) === null) return
  for (const memory of getMemories(tree, id)) {
    const index = memory.indexOf(alias)
    if (index >= 0) memory[index] = id
  }
}

/**
 * Has one row of a list, or one item, take over from another: what was remembered of each item passes to the one
 * that does the same in the new row. Answers which that is for the focused item.
 */
export function passOn(
  tree: FocusTree,
  rowId: number,
  heirId: number,
  focusedId: number | undefined,
): number | undefined {
  const items = getItemIdsBelow(tree, rowId)
  const heirs = getItemIdsBelow(tree, heirId)
  const findHeir = (id: number) => {
    const heir = heirs[items.indexOf(id)]
    return heir !== undefined && getLegend(tree, heir) === getLegend(tree, id) ? heir : heirs[0]
  }
  for (const memory of getMemories(tree, rowId)) {
    memory.forEach((identity, index) => {
      const ids = typeof identity === 'string' ? getAliasHolderIds(tree, identity) : [identity]
      if (items.includes(ids[0]) && heirs.length > 0) memory[index] = findHeir(ids[0])
    })
  }
  return focusedId !== undefined && items.includes(focusedId) ? findHeir(focusedId) : undefined
}

/** Which item of the same row comes after one that goes, while the row stays. */
export function getHeirInRow(tree: FocusTree, id: number): number | undefined {
  const row = getDirectParent(tree, id)
  if (row?.type !== FocusTreeNodeType.FOCUS_GROUP || !row.isRow) return undefined
  return getItemIdsBelow(tree, row.id).find(
    (otherId) => otherId !== id && isNodeEnabled(tree, otherId),
  )
}

/** An item stands for itself. */
function getItemIdsBelow(tree: FocusTree, id: number, ids: number[] = []): number[] {
  if (tree.elements.get(id)?.type === FocusTreeNodeType.ITEM) ids.push(id)
  for (const childId of tree.children.get(id) ?? []) getItemIdsBelow(tree, childId, ids)
  return ids
}

/** What A does there, in the words of the legend bar. */
const getLegend = (tree: FocusTree, id: number) =>
  tree.shortcuts.get(id)?.get(ButtonType.A)?.inputLegend
