/*
 * Moves focus through a grid by arithmetic on slot positions, without measuring any boxes. One
 * function turns an arrow into a slot index; the other takes the column count and slots from the
 * focused node's direct parent, then tries one step further each time until a slot holds a node
 * that can take focus.
 */
import { Arrows } from '../directions'
import { isAvailableFocusable } from '../predicates'
import { getDirectParent } from '../queries'
import { FocusTreeNodeType, type FocusTree } from '../types'

type Slots = readonly (number | undefined)[]

/** The slot that lies `passed + 1` steps ahead, or nothing past the edge of the grid. */
export function nextGridIndexItem(
  slots: Slots,
  focusedId: number,
  columns: number,
  arrow: Arrows,
  passed: number,
): number | undefined {
  const current = slots.indexOf(focusedId)
  if (current < 0) return undefined
  const isVertical = arrow === Arrows.UP || arrow === Arrows.DOWN
  const isForward = arrow === Arrows.DOWN || arrow === Arrows.RIGHT
  const step = (isVertical ? columns : 1) * (passed + 1)
  const next = isForward ? current + step : current - step
  if (next < 0 || next >= slots.length) return undefined
  // With 3 columns, RIGHT from slot 2 gives 3, which is in the next row, so the move ends instead
  // of wrapping.
  const isSameRow = Math.floor(next / columns) === Math.floor(current / columns)
  return isVertical || isSameRow ? next : undefined
}

/** Moves by slot, without looking at the layout; answers nothing where the grid ends. */
export function navigateInGrid(
  tree: FocusTree,
  focusedId: number,
  arrow: Arrows,
): number | undefined {
  const grid = getDirectParent(tree, focusedId)
  if (grid?.type !== FocusTreeNodeType.LANDMARK || !grid.isGrid) return undefined
  const columns = Math.floor((grid.gridContainerWidth ?? 0) / (grid.gridItemWidth ?? 0))
  const slots = tree.grids.get(grid.id)
  // Missing sizes count as 0, so 0 / 0 gives NaN and 300 / 0 gives Infinity; both are turned away
  // here.
  if (!(columns >= 1 && columns < Infinity) || !slots) return undefined

  for (let passed = 0; ; passed++) {
    const index = nextGridIndexItem(slots, focusedId, columns, arrow, passed)
    if (index === undefined) return undefined
    const id = slots[index]
    const node = id === undefined ? undefined : tree.elements.get(id)
    if (node && isAvailableFocusable(node)) return node.id
  }
}
