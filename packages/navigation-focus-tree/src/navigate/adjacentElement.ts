import { DATA_FOCUSABLE_ID, getFocusedIdFromDomElement } from '../elementIds'
import { isFocusable, isFocusTreeNodeEnabled } from '../predicates'
import {
  getBindingAncestorId,
  getDirectParent,
  isAncestorOf,
  isAnyAncestorDisabled,
} from '../queries'
import { FocusTreeNodeType, type FocusTree } from '../types'

/** Ids of all items below a part of the page, in document order. */
function getItemIds(container: ParentNode): (number | undefined)[] {
  return Array.from(
    container.querySelectorAll(`[${DATA_FOCUSABLE_ID}]`),
    getFocusedIdFromDomElement,
  )
}

/** Tab never enters a disabled or hidden container, nor leaves the binding landmark. */
function isWithinReach(tree: FocusTree, id: number, bindingId: number | null): boolean {
  return (
    !isAnyAncestorDisabled(tree, id) && (bindingId === null || isAncestorOf(tree, bindingId, id))
  )
}

/** Tab and Shift+Tab: the next item in the page's own order, going round at the ends. */
export function legacyNavigateToAdjacentElement(
  tree: FocusTree,
  focusedId: number | undefined,
  reverse: boolean,
): number | undefined {
  if (focusedId === undefined) return undefined
  const ids = getItemIds(document)
  const bindingId = getBindingAncestorId(tree, focusedId)
  const start = ids.indexOf(focusedId)
  if (start < 0) {
    const firstId = ids[0]
    return firstId !== undefined && isWithinReach(tree, firstId, bindingId) ? firstId : undefined
  }
  for (let step = 1; step < ids.length; step++) {
    const id = ids[(start + (reverse ? ids.length - step : step)) % ids.length]
    const node = id === undefined ? undefined : tree.elements.get(id)
    if (
      node?.type === FocusTreeNodeType.ITEM &&
      isFocusTreeNodeEnabled(node) &&
      isWithinReach(tree, node.id, bindingId)
    ) {
      return node.id
    }
  }
  return undefined
}

/** The neighbour within the focused node's parent, or nothing when focus can't go there. */
export function navigateToAdjacentElement(
  tree: FocusTree,
  focusedId: number | undefined,
  reverse: boolean,
): number | undefined {
  const focused = focusedId === undefined ? undefined : tree.elements.get(focusedId)
  const parent = focused && getDirectParent(tree, focused.id)
  if (!parent || !isFocusable(parent) || !parent.ref || !isFocusable(focused)) return undefined
  const ids = getItemIds(parent.ref)
  const index = ids.indexOf(focused.id)
  if (index < 0) return undefined
  const id = ids[(index + (reverse ? ids.length - 1 : 1)) % ids.length]
  return id !== undefined &&
    tree.elements.has(id) &&
    isWithinReach(tree, id, getBindingAncestorId(tree, focused.id))
    ? id
    : undefined
}
