import { NO_VALUE } from '@pallix/vessa'
import { Arrows, Axis, ScrollAxis } from '../directions'
import {
  isAvailableFocusable,
  isDelegatingLandmark,
  isFocusable,
  isFocusTreeNodeEnabled,
} from '../predicates'
import {
  containerHasEnabledItems,
  getAncestorIds,
  getBindingAncestorId,
  getElement,
  getScrollableAncestorId,
  isAncestorOf,
  isAnyAncestorDisabled,
} from '../queries'
import { ROOT_NODE_ID } from '../root'
import { DelegationOrigin, FocusTreeNodeType, type FocusTree } from '../types'
import {
  getBoundingClientRectById,
  getTopLeftElementId,
  isLaidOut,
  type LayoutBox,
} from '../visualQueries'
import { arrowToAxis, isSameAxis } from './geometry'
import { navigateInGrid } from './navigateInGrid'
import { getLowestScoreInside, scoreTarget, weights } from './score'

const arrowToScrollAxis = {
  [Arrows.UP]: ScrollAxis.VERTICAL,
  [Arrows.RIGHT]: ScrollAxis.HORIZONTAL,
  [Arrows.DOWN]: ScrollAxis.VERTICAL,
  [Arrows.LEFT]: ScrollAxis.HORIZONTAL,
} as const

/** The node to which an arrow moves focus: the focused node itself when nothing lies ahead. */
export function navigateToDirection(
  tree: FocusTree,
  focusedId: number | undefined,
  arrow: Arrows,
): number {
  const focused = focusedId === undefined ? undefined : tree.elements.get(focusedId)
  if (!focused || !isFocusable(focused)) return getTopLeftElementId(tree) ?? ROOT_NODE_ID
  if (!focused.ref) return getTopLeftElementId(tree) ?? focused.id

  if (!tree.lastDirectionChange || !isSameAxis(tree.lastDirectionChange[0], arrow)) {
    tree.lastDirectionChange = [arrow, focused.id]
  }

  return (
    navigateInGrid(tree, focused.id, arrow) ??
    delegate(tree, findBestTarget(tree, focused.id, focused.ref.getBoundingClientRect(), arrow))
  )
}

/** The next arrow press begins a new run from wherever focus is then. */
export function resetNavigationDirection(tree: FocusTree): void {
  tree.lastDirectionChange = undefined
}

/** The candidates in an area, which is measured before them; or all candidates outside any area. */
interface Neighbourhood {
  area: Element | undefined
  /** Where the move begins, as seen from here. */
  from: LayoutBox
  weight: number
  /** `order`: of equal scores the node that was put first wins. */
  candidates: { id: number; ref: Element; order: number; list?: LayoutBox }[]
}

/**
 * Finds the node with the lowest score among all that could take focus.
 *
 * This runs over the whole tree on each press, and nearly all of its cost is reading boxes, most of
 * all of items far from view, which may have no layout yet. So a box is read once, and only while
 * its node can still win, and what depends on a node's ancestors is worked out once per container.
 */
function findBestTarget(
  tree: FocusTree,
  focusedId: number,
  focusedBox: LayoutBox,
  arrow: Arrows,
): number {
  const start = withExtent(focusedBox)
  const anchorId = tree.lastDirectionChange?.[1] ?? focusedId
  const anchor =
    anchorId === focusedId ? start : (getBoundingClientRectById(tree, anchorId) ?? start)
  const focusedAncestors = new Set(getAncestorIds(tree, focusedId))
  const isReachableIn = createReachableTest(tree, focusedId, focusedAncestors)
  const getAreaOf = createAreaQuery(tree)
  const getOtherListOf = createOtherListQuery(tree, focusedAncestors)
  const scrollableId = getScrollableAncestorId(tree, focusedId)
  const scroller = getListBox(tree, scrollableId)
  const seen = scroller ? withExtent(getSeenPart(start, scroller)) : start
  const isCutOff = seen.height < start.height || seen.width < start.width

  const inList = new Map<Element | undefined, Neighbourhood>()
  const outside = new Map<Element | undefined, Neighbourhood>()
  let order = 0
  for (const node of tree.elements.values()) {
    if (node.id === focusedId || !isAvailableFocusable(node) || !node.ref) continue
    const parentId = tree.parents.get(node.id)
    if (!isReachableIn(parentId)) continue
    if (node.type === FocusTreeNodeType.LANDMARK) {
      // A landmark competes as a whole, for what lies inside it.
      if (!isDelegatingLandmark(node) || focusedAncestors.has(node.id)) continue
      if (!containerHasEnabledItems(tree, node)) continue
    }
    const isInList = scrollableId !== null && isAncestorOf(tree, scrollableId, node.id)
    const neighbourhoods = isInList ? inList : outside
    const area = getAreaOf(parentId)
    let neighbourhood = neighbourhoods.get(area)
    if (!neighbourhood) {
      const scrollAxis = arrowToScrollAxis[arrow]
      neighbourhood = {
        area,
        // The hidden part of a scrolled item lies under other parts of the page.
        from: isCutOff && !isInList ? seen : start,
        weight: getScrollableAncestorMultiplier(tree, scrollableId, node.id, scrollAxis),
        candidates: [],
      }
      neighbourhoods.set(area, neighbourhood)
    }
    const list = getOtherListOf(parentId)
    neighbourhood.candidates.push({ id: node.id, ref: node.ref, order: order++, list })
  }

  // The most promising first. No score is below 1, so once the focused node's own list has
  // something ahead, nothing outside is measured.
  const sorted = [...inList.values(), ...outside.values()]
    .map((neighbourhood) => {
      const { area, from, weight } = neighbourhood
      const ownAnchor = anchor === start ? from : anchor
      const box = area?.getBoundingClientRect()
      const lowestScore = box ? getLowestScoreInside(from, ownAnchor, box, arrow) : 1
      return { ...neighbourhood, ownAnchor, lowestScore: lowestScore * weight }
    })
    .sort((a, b) => a.lowestScore - b.lowestScore)

  let bestId = focusedId
  let bestScore = Infinity
  let bestOrder = Infinity
  for (const { candidates, from, ownAnchor, weight, lowestScore } of sorted) {
    if (lowestScore > bestScore || lowestScore === Infinity) break
    for (const { id, ref, order, list } of candidates) {
      const box = ref.getBoundingClientRect()
      const score = isLaidOut(box) ? scoreInList(from, ownAnchor, box, arrow, list) : undefined
      if (score === undefined || score * weight > bestScore) continue
      if (score * weight === bestScore && order > bestOrder) continue
      bestId = id
      bestScore = score * weight
      bestOrder = order
    }
  }
  return bestId
}

/** Makes a query for the nearest area around the children of a container. */
function createAreaQuery(tree: FocusTree) {
  const known = new Map<number, Element | undefined>()
  return function getAreaOf(containerId: number | undefined): Element | undefined {
    if (containerId === undefined) return undefined
    if (known.has(containerId)) return known.get(containerId)
    const container = tree.elements.get(containerId)
    const own = container?.type === FocusTreeNodeType.FOCUS_GROUP && container.areaRef?.current
    const area = own || getAreaOf(tree.parents.get(containerId))
    known.set(containerId, area)
    return area
  }
}

/**
 * Items scrolled out of a list lie under other parts of the page. For a move from there, they count
 * as lying at the list's edge, behind all visible items.
 */
function scoreInList(
  from: LayoutBox,
  anchor: LayoutBox,
  box: LayoutBox,
  arrow: Arrows,
  list: LayoutBox | undefined,
): number | undefined {
  const seen = list ? getSeenPart(box, list) : box
  if (!list || (seen.width > 0 && seen.height > 0)) return scoreTarget(from, anchor, box, arrow)
  const score = scoreTarget(from, anchor, seen, arrow)
  return score && score + (arrowToAxis[arrow] === Axis.VERTICAL ? list.height : list.width)
}

/** Makes a query for the box of the nearest list around a container, if the focus is not in that list. */
function createOtherListQuery(tree: FocusTree, focusedAncestors: ReadonlySet<number>) {
  const known = new Map<number, LayoutBox | undefined>()
  return function getOtherListOf(containerId: number | undefined): LayoutBox | undefined {
    if (containerId === undefined || focusedAncestors.has(containerId)) return undefined
    if (known.has(containerId)) return known.get(containerId)
    const container = tree.elements.get(containerId)
    const isList =
      container?.type === FocusTreeNodeType.LANDMARK && container.scrollAxis !== undefined
    const list = isList
      ? getListBox(tree, containerId)
      : getOtherListOf(tree.parents.get(containerId))
    known.set(containerId, list)
    return list
  }
}

/** Overlap is a share of the focused element's size, so no width or height counts as 1 px. */
function withExtent({ left, top, width, height }: LayoutBox): LayoutBox {
  return { left, top, width: width || 1, height: height || 1 }
}

/** Also the box of a list that neither takes nor hands on focus, as in a dialog. */
function getListBox(tree: FocusTree, id: number | null): LayoutBox | undefined {
  const list = id === null ? undefined : tree.elements.get(id)
  return list?.type === FocusTreeNodeType.LANDMARK ? list.ref?.getBoundingClientRect() : undefined
}

/** The part of an item that its list shows; an item out of view counts as lying at the list's edge. */
function getSeenPart(item: LayoutBox, list: LayoutBox): LayoutBox {
  const clampX = (x: number) => Math.min(Math.max(x, list.left), list.left + list.width)
  const clampY = (y: number) => Math.min(Math.max(y, list.top), list.top + list.height)
  const left = clampX(item.left)
  const top = clampY(item.top)
  return {
    left,
    top,
    width: clampX(item.left + item.width) - left,
    height: clampY(item.top + item.height) - top,
  }
}

/**
 * Makes a test for the direct children of a container: none of their ancestors is disabled or
 * hidden, they are not inside a delegating landmark that the focused node is outside of, and they
 * are inside the binding landmark that the focused node is in.
 */
function createReachableTest(
  tree: FocusTree,
  focusedId: number,
  focusedAncestors: ReadonlySet<number>,
) {
  const bindingId = getBindingAncestorId(tree, focusedId)
  const known = new Map<number, boolean>()

  return function isReachableIn(containerId: number | undefined): boolean {
    // The top of the tree, reached without meeting the binding landmark.
    if (containerId === undefined) return bindingId === null
    let isReachable = known.get(containerId)
    if (isReachable === undefined) {
      const container = tree.elements.get(containerId)
      isReachable =
        container !== undefined &&
        isFocusTreeNodeEnabled(container) &&
        (focusedAncestors.has(containerId) || !isDelegatingLandmark(container)) &&
        (containerId === bindingId
          ? !isAnyAncestorDisabled(tree, bindingId)
          : isReachableIn(tree.parents.get(containerId)))
      known.set(containerId, isReachable)
    }
    return isReachable
  }
}

/** Prefers what lies in the focused node's own scroll container, along the way that it scrolls. */
export function getScrollableAncestorMultiplier(
  tree: FocusTree,
  scrollableId: number | null,
  candidateId: number,
  scrollAxis: ScrollAxis,
): number {
  const scrollable = scrollableId === null ? undefined : tree.elements.get(scrollableId)
  return scrollable?.type === FocusTreeNodeType.LANDMARK &&
    scrollable.scrollAxis === scrollAxis &&
    isAncestorOf(tree, scrollable.id, candidateId)
    ? weights.matchScrollableDirectionWeight
    : weights.noWeight
}

/** A landmark hands focus on, unless it delegates to an alias that is not there yet. */
function delegate(tree: FocusTree, id: number): number {
  const node = tree.elements.get(id)
  if (!isDelegatingLandmark(node)) return id
  const suggestion = node.getDelegatedFocus({ delegationOrigin: DelegationOrigin.UserInput })
  if (suggestion === undefined || suggestion === NO_VALUE) return id
  return getElement(tree, suggestion.id)?.id ?? id
}
