/*
 * Answers questions about a node from its own fields alone. No tree is passed in, so disabled or
 * hidden ancestors go unseen, and callers such as isNodeEnabled walk up themselves. Several
 * answers also narrow the type, which lets callers reach landmark or root fields without a cast.
 */
import {
  FocusTreeNodeType,
  type BindingLandmark,
  type DelegatingLandmark,
  type FocusableNode,
  type FocusGroupNode,
  type FocusTreeNode,
  type LandmarkNode,
  type RootNode,
} from './types'

type MaybeNode = FocusTreeNode | null | undefined

export function isFocusContainer(node: FocusTreeNode): node is LandmarkNode | FocusGroupNode {
  return node.type === FocusTreeNodeType.LANDMARK || node.type === FocusTreeNodeType.FOCUS_GROUP
}

/**
 * Items and the root pass too. A landmark with focusControlDisabled is a plain container, like a
 * group.
 */
export function isFocusable(node: FocusTreeNode): node is FocusableNode {
  return node.type === FocusTreeNodeType.LANDMARK
    ? node.focusControlDisabled !== true
    : node.type !== FocusTreeNodeType.FOCUS_GROUP
}

/** Neither disabled nor hidden, and on screen through an element of its own. */
export function isFocusableEnabled(node: FocusTreeNode): boolean {
  return (
    !node.disabled &&
    !node.hidden &&
    node.type !== FocusTreeNodeType.FOCUS_GROUP &&
    Boolean(node.ref)
  )
}

export function isFocusTreeNodeEnabled(node: FocusTreeNode): boolean {
  return !node.disabled && !node.hidden
}

export function isAvailableFocusable(node: FocusTreeNode): node is FocusableNode {
  return isFocusable(node) && isFocusableEnabled(node)
}

/** Whether the node by itself, its ancestors aside, lets focus through. */
export function isAvailableFocusableOrEnabledNonFocusable(node: FocusTreeNode): boolean {
  // A plain container needs no element: a landmark with focusControlDisabled and a null ref passes
  // here, while a focusable landmark with a null ref fails.
  return isFocusable(node) ? isFocusableEnabled(node) : isFocusTreeNodeEnabled(node)
}

export function isRoot(node: MaybeNode): node is RootNode {
  return node?.type === FocusTreeNodeType.ROOT
}

export function isDelegatingLandmark(node: MaybeNode): node is DelegatingLandmark {
  return (
    node?.type === FocusTreeNodeType.LANDMARK &&
    node.focusControlDisabled !== true &&
    node.getDelegatedFocus !== undefined
  )
}

export function isBindingLandmark(node: MaybeNode): node is BindingLandmark {
  return isDelegatingLandmark(node) && node.shouldBindFocus === true
}

export function isFocusTreeNodeBecomingDisabled(
  previous: FocusTreeNode,
  next: FocusTreeNode,
): boolean {
  // Either flag turning on is enough, so a node that was already hidden and now becomes disabled
  // still gives true.
  return (!previous.disabled && next.disabled) || (!previous.hidden && next.hidden)
}
