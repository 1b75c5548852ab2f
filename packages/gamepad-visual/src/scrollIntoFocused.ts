import { createScrollingManager } from '@pallix/scrolling-animation'
import {
  FocusTreeNodeType,
  getElement,
  getFocusableAncestorNodes,
  isFocusable,
  ScrollAxis,
  type FocusableNode,
  type FocusIdentity,
  type FocusTree,
} from '@pallix/navigation-focus-tree'

/** Stops every scroll into view that still runs. */
export type StopScrolling = () => void

/**
 * Makes the function that scrolls all containers around a node at once. Each container has a single
 * animation: a new scroll goes on from where the last had got to.
 */
export function setupScrollIntoView() {
  /** By container id; only what still runs. */
  const runningAnimations = new Map<number, () => void>()

  const stopAll: StopScrolling = () => {
    for (const stop of runningAnimations.values()) stop()
    runningAnimations.clear()
  }

  return (
    node: FocusableNode,
    /** Nearest first. */
    ancestors: readonly FocusableNode[],
    disabledTransition: boolean,
  ): StopScrolling => {
    const item = node.type === FocusTreeNodeType.ITEM ? node : undefined
    if (item?.disableScrollIntoView || !node.ref) return stopAll

    for (const container of ancestors) {
      if (container.type !== FocusTreeNodeType.LANDMARK || !container.ref) continue
      if (container.scrollAxis === undefined) continue

      // First, so that the old animation ends also where the new way is too short to scroll.
      const { id } = container
      runningAnimations.get(id)?.()

      const { scrollIntoView, stopScrolling } = createScrollingManager({
        disabledTransition,
        speedFactor: item?.scrollSpeedFactor ?? container.scrollIntoViewSpeedFactor,
        align: item?.scrollAlign || container.scrollIntoViewAlign || undefined,
        scrollOffset: (container.scrollIntoViewOffset ?? 0) + (item?.scrollOffset ?? 0),
        axis: container.scrollAxis === ScrollAxis.HORIZONTAL ? 'x' : 'y',
        onEnd: () => runningAnimations.delete(id),
      })
      runningAnimations.set(id, stopScrolling)
      scrollIntoView(container.ref, node.ref)
    }
    return stopAll
  }
}

/** Shared by the whole page. */
export const scrollIntoView = setupScrollIntoView()

export interface OpenedContent {
  ref: Element
  /** Pixels below it that are to be seen as well. */
  scrollOffset: number
}

/** Brings what holds focus into view in every container around it, or what it has opened. */
export function scrollIntoFocused(
  tree: FocusTree,
  focused: FocusIdentity | undefined,
  disabledTransition: boolean,
  opened?: OpenedContent,
): StopScrolling | undefined {
  const node = focused === undefined ? undefined : getElement(tree, focused)
  if (!node || node.type === FocusTreeNodeType.ROOT || !isFocusable(node)) return undefined
  const ancestors = getFocusableAncestorNodes(tree, node.id)
  if (!opened) return scrollIntoView(node, ancestors, disabledTransition)
  if (node.type !== FocusTreeNodeType.ITEM) return undefined
  return scrollIntoView(
    { ...node, ...opened, scrollAlign: 'reveal' },
    ancestors,
    disabledTransition,
  )
}
