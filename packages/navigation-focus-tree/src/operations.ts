import { ButtonType } from './buttons'
import { Arrows, ScrollAxis } from './directions'
import { isDelegatingLandmark } from './predicates'
import {
  getAlias,
  getAncestorIds,
  getElement,
  getFocusableAncestorNodes,
  getIdFromAliasOrId,
  getShortcutHandler,
} from './queries'
import { FocusTreeNodeType, type FocusIdentity, type FocusOrigin, type FocusTree } from './types'
import { findClickableFocusableAtPoint } from './visualQueries'

/** Nothing to do, a landmark was scrolled, or the way in which focus should move instead. */
export type WiggleResult = false | 'scroll' | 'left' | 'right' | 'up' | 'down'

/** Runs the shortcut that the button reaches from the focused node; true when there was one. */
export function fireShortcut(tree: FocusTree, focused: FocusIdentity, button: ButtonType): boolean {
  const id = getIdFromAliasOrId(tree, focused)
  const callback = id === undefined ? undefined : getShortcutHandler(tree, id, button)
  if (!callback) return false
  callback()
  return true
}

const HANDLERS = {
  [Arrows.UP]: 'onUp',
  [Arrows.RIGHT]: 'onRight',
  [Arrows.DOWN]: 'onDown',
  [Arrows.LEFT]: 'onLeft',
} as const

/** Asks the focused item's own handler for the direction; true when it has used up the press. */
export function fireHandler(tree: FocusTree, focused: FocusIdentity, arrow: Arrows): boolean {
  const node = getElement(tree, focused)
  return node?.type === FocusTreeNodeType.ITEM && node[HANDLERS[arrow]]?.() === true
}

/**
 * Runs the item's own A callback. A disabled item is asked too: what a press on it does is its own
 * business.
 */
export function click(tree: FocusTree, focusedId: number | undefined): void {
  if (focusedId === undefined) return
  if (tree.elements.get(focusedId)?.type !== FocusTreeNodeType.ITEM) return
  tree.shortcuts.get(focusedId)?.get(ButtonType.A)?.callback?.()
}

export function clickFocusableAtPoint(tree: FocusTree, x: number, y: number): void {
  click(tree, findClickableFocusableAtPoint(tree, x, y)?.id)
}

/**
 * Tells each delegating landmark above the focused node which member of its dynasty holds focus:
 * the nearest landmark is told the focused node, the next that landmark, and so on.
 */
export function notifyAncestorsOfDecedentFocus(
  tree: FocusTree,
  focused: FocusIdentity,
  origin: FocusOrigin,
): void {
  const id = getIdFromAliasOrId(tree, focused)
  if (id === undefined) return
  let member = focused
  for (const ancestorId of getAncestorIds(tree, id)) {
    const ancestor = tree.elements.get(ancestorId)
    if (!isDelegatingLandmark(ancestor)) continue
    ancestor.onFocusableOfDynastyFocused?.(member, origin)
    member = getAlias(tree, ancestorId) ?? ancestorId
  }
}

/** Tells the previous node of its blur, then the new node of its focus. */
export function notifyNodesOfBlurAndFocus(
  tree: FocusTree,
  previousId: number | undefined,
  focused: FocusIdentity,
): void {
  const id = getIdFromAliasOrId(tree, focused)
  if (previousId !== undefined && previousId !== id) {
    const previous = tree.elements.get(previousId)
    if (previous?.type === FocusTreeNodeType.ITEM) previous.onBlur?.()
  }
  const node = id === undefined ? undefined : tree.elements.get(id)
  if (node?.type === FocusTreeNodeType.ITEM) node.onFocus?.()
}

/**
 * The right stick scrolls the nearest scrollable landmark above the focused node, or asks for a
 * focus move when that landmark does not scroll with the stick. There is no dead zone: any push
 * counts, however small.
 */
export function wiggleScrollables(
  tree: FocusTree,
  focused: FocusIdentity | undefined,
  axes: readonly number[],
  speed: number,
): WiggleResult {
  if (focused === undefined) return false
  const horizontal = axes[ButtonType.RIGHT_HORIZONTAL_AXIS]
  const vertical = axes[ButtonType.RIGHT_VERTICAL_AXIS]
  if (horizontal === 0 && vertical === 0) return false
  const node = getElement(tree, focused)
  if (!node) return false

  for (const landmark of getFocusableAncestorNodes(tree, node.id)) {
    if (landmark.type !== FocusTreeNodeType.LANDMARK || !landmark.ref) continue
    if (landmark.scrollAxis === undefined) continue
    const isHorizontal = landmark.scrollAxis === ScrollAxis.HORIZONTAL
    const value = isHorizontal ? horizontal : vertical
    if (!landmark.shouldScrollWithAnalog) {
      if (isHorizontal) return value >= 0 ? 'right' : 'left'
      return value >= 0 ? 'down' : 'up'
    }
    if (isHorizontal) landmark.ref.scrollLeft += value * speed
    else landmark.ref.scrollTop += value * speed
    return 'scroll'
  }
  return false
}
