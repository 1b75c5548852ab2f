import { ButtonType } from './buttons'
import { isAvailableFocusable, isFocusable } from './predicates'
import { isAnyAncestorDisabled } from './queries'
import { FocusTreeNodeType, type FocusTree, type ItemNode } from './types'

/** An element's box in page pixels, y growing downwards. */
export interface LayoutBox {
  left: number
  top: number
  width: number
  height: number
}

/** The elements of a screen that is just coming back have no size yet: focus can't move there. */
export const isLaidOut = ({ width, height }: LayoutBox) => width > 0 || height > 0

export function getBoundingClientRectById(tree: FocusTree, id: number): LayoutBox | undefined {
  const node = tree.elements.get(id)
  return node && isFocusable(node) ? node.ref?.getBoundingClientRect() : undefined
}

/** Horizontal first, so that an `Axis` is the index. */
export function getTheCenterOfPostion(box: LayoutBox): [x: number, y: number] {
  return [box.left + box.width / 2, box.top + box.height / 2]
}

/** Where focus starts: the highest item, or the leftmost of several at that height. */
export function getTopLeftElementId(tree: FocusTree): number | undefined {
  let bestId: number | undefined
  let bestX = Infinity
  let bestY = Infinity
  for (const node of tree.elements.values()) {
    if (node.type !== FocusTreeNodeType.ITEM || !isAvailableFocusable(node) || !node.ref) continue
    if (isAnyAncestorDisabled(tree, node.id)) continue
    const [x, y] = getTheCenterOfPostion(node.ref.getBoundingClientRect())
    if (y < bestY || (y === bestY && x < bestX)) {
      bestId = node.id
      bestX = x
      bestY = y
    }
  }
  return bestId
}

/** The first item under the point, edges included, that has an A callback of its own. */
export function findClickableFocusableAtPoint(
  tree: FocusTree,
  x: number,
  y: number,
): ItemNode | undefined {
  for (const node of tree.elements.values()) {
    if (node.type !== FocusTreeNodeType.ITEM || !isAvailableFocusable(node) || !node.ref) continue
    if (!tree.shortcuts.get(node.id)?.get(ButtonType.A)?.callback) continue
    const { left, top, width, height } = node.ref.getBoundingClientRect()
    if (left <= x && x <= left + width && top <= y && y <= top + height) return node
  }
  return undefined
}
