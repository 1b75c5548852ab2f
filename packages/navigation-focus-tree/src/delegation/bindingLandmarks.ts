import { isAvailableFocusable, isBindingLandmark } from '../predicates'
import {
  getDelegatedFocusFromAncestor,
  getEnabledBindingLandmarkDescendant,
  isAncestorOf,
  isNodeEnabled,
} from '../queries'
import { getDelegateCandidate } from '../root'
import {
  DelegationOrigin,
  type FocusTree,
  type FocusTreeNode,
  type LandmarkNode,
  type NewFocusSuggestion,
} from '../types'

// The stack holds the binding landmarks (mostly modals) that focus has entered, so that it goes
// back to the previous modal when the top modal closes. Navigation and shortcuts don't need the
// stack: the tree itself keeps them inside.

/** Whether focus is on the node or below it. */
export function shouldConsiderDelegatedFocus(
  tree: FocusTree,
  focusedId: number | undefined,
  node: FocusTreeNode,
): boolean {
  return (
    focusedId !== undefined && (focusedId === node.id || isAncestorOf(tree, node.id, focusedId))
  )
}

export function getDelegatedFocusForNextBindingLandmark(
  node: FocusTreeNode | undefined,
): NewFocusSuggestion | undefined {
  return isBindingLandmark(node) ? getDelegateCandidate(node) : undefined
}

function delegateToBindingLandmark(
  tree: FocusTree,
  node: FocusTreeNode,
): NewFocusSuggestion | undefined {
  if (!isBindingLandmark(node)) return undefined
  tree.bindingLandmarkStack.push(node.id)
  return getDelegateCandidate(node)
}

/** When a landmark becomes enabled, focus enters it if it binds, else a binding landmark below it. */
export function updateFocusOnBindingLandmarkEnabling(
  tree: FocusTree,
  landmark: LandmarkNode,
): NewFocusSuggestion | undefined {
  const suggestion = delegateToBindingLandmark(tree, landmark)
  if (suggestion) return suggestion
  const descendant = getEnabledBindingLandmarkDescendant(tree, landmark.id)
  return descendant && delegateToBindingLandmark(tree, descendant)
}

/** Takes the landmark and everything below it off the stack, and returns what it took. */
function processLandmarkStack(tree: FocusTree, landmark: LandmarkNode): number[] {
  const purged: number[] = []
  tree.bindingLandmarkStack = tree.bindingLandmarkStack.filter((id) => {
    const stays = id !== landmark.id && !isAncestorOf(tree, landmark.id, id)
    if (!stays) purged.push(id)
    return stays
  })
  return purged
}

function getTopBindingLandmarkDelegatedFocus(
  tree: FocusTree,
  focusedId: number | undefined,
  purged: readonly number[],
): NewFocusSuggestion | undefined {
  if (focusedId === undefined || !purged.some((id) => isAncestorOf(tree, id, focusedId))) {
    return undefined
  }
  const stack = tree.bindingLandmarkStack
  return stack.length > 0
    ? getDelegatedFocusForNextBindingLandmark(tree.elements.get(stack[stack.length - 1]))
    : undefined
}

export function updateFocusOnBindingLandmarkDisabling(
  tree: FocusTree,
  landmark: LandmarkNode,
  focusedId: number | undefined,
  shouldSuggestNewFocus: boolean,
): NewFocusSuggestion | undefined {
  // The stack must be right also when no suggestion is wanted.
  const purged = processLandmarkStack(tree, landmark)
  if (!shouldSuggestNewFocus) return undefined
  return (
    getTopBindingLandmarkDelegatedFocus(tree, focusedId, purged) ??
    (shouldConsiderDelegatedFocus(tree, focusedId, landmark)
      ? getDelegatedFocusFromAncestor(tree, landmark.id, DelegationOrigin.Mutation)
      : undefined)
  )
}

export function isLandmarkBecomingDisabled(
  previousNode: FocusTreeNode | undefined,
  landmark: LandmarkNode,
): boolean {
  return (
    previousNode !== undefined &&
    isAvailableFocusable(previousNode) &&
    !isAvailableFocusable(landmark)
  )
}

/** When the top binding landmark closes, focus goes back to the next enabled one on the stack. */
export function getDelegatedFocusOnBindingLandmarkRemoved(
  tree: FocusTree,
  node: FocusTreeNode,
): NewFocusSuggestion | undefined {
  const position = isBindingLandmark(node) ? tree.bindingLandmarkStack.indexOf(node.id) : -1
  if (position < 0) return undefined
  const wasTop = position === tree.bindingLandmarkStack.length - 1
  tree.bindingLandmarkStack = tree.bindingLandmarkStack.slice(0, position)
  if (!wasTop) return undefined
  const nextId = tree.bindingLandmarkStack.filter((id) => isNodeEnabled(tree, id)).pop()
  return nextId === undefined
    ? undefined
    : getDelegatedFocusForNextBindingLandmark(tree.elements.get(nextId))
}
