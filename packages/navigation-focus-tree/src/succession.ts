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

// Rows of a list come, go and change places. Focus and memory must still lead to the row that the
// player saw, or to its neighbour once that row has gone.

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
 * The names by which a node is found again, the best first. In the row of a list, an alias is
 * numbered by place, not by record, so it only helps once the row has gone.
 */
export function getNames(tree: FocusTree, id: number): readonly FocusIdentity[] {
  const alias = getAlias(tree, id)
  if (alias === undefined) return [id]
  return getRowId(tree, id) === null ? [alias] : [id, alias]
}

/**
 * Called before a node loses its alias. In the row of a list, an alias is numbered by place, so
 * memory keeps the node's id instead. Elsewhere an alias stands for the node that has it now.
 */
export function rememberById(tree: FocusTree, id: number, alias: string): void {
  if (getRowId(tree, id) === null) return
  for (const memory of getMemories(tree, id)) {
    const index = memory.indexOf(alias)
    if (index >= 0) memory[index] = id
  }
}

/**
 * Lets the row of a list, or a single item, take another's place in memory: for each remembered
 * item comes the heir's item that does the same. Returns what takes the focused item's place.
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
    // The rows of a list need not have the same buttons.
    const same = heirs.filter((heir) => getLegend(tree, heir) === getLegend(tree, id))
    const heir = heirs[items.indexOf(id)]
    return same.includes(heir) ? heir : (same[0] ?? heirs[0])
  }
  for (const memory of getMemories(tree, rowId)) {
    memory.forEach((identity, index) => {
      const ids = typeof identity === 'string' ? getAliasHolderIds(tree, identity) : [identity]
      if (items.includes(ids[0]) && heirs.length > 0) memory[index] = findHeir(ids[0])
    })
  }
  return focusedId !== undefined && items.includes(focusedId) ? findHeir(focusedId) : undefined
}

/** The item that takes focus when a focused item goes while its row stays. */
export function getHeirInRow(tree: FocusTree, id: number): number | undefined {
  const row = getDirectParent(tree, id)
  if (row?.type !== FocusTreeNodeType.FOCUS_GROUP || !row.isRow) return undefined
  return getItemIdsBelow(tree, row.id).find(
    (otherId) => otherId !== id && isNodeEnabled(tree, otherId),
  )
}

/** The items below a node. An item counts as its own. */
function getItemIdsBelow(tree: FocusTree, id: number, ids: number[] = []): number[] {
  if (tree.elements.get(id)?.type === FocusTreeNodeType.ITEM) ids.push(id)
  for (const childId of tree.children.get(id) ?? []) getItemIdsBelow(tree, childId, ids)
  return ids
}

/** What A does there, in the words of the legend bar. */
const getLegend = (tree: FocusTree, id: number) =>
  tree.shortcuts.get(id)?.get(ButtonType.A)?.inputLegend
