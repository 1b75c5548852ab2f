import { getDelegatedFocusFromAncestor, getIdFromAliasOrId } from '../queries'
import {
  DelegationOrigin,
  type CurrentFocus,
  type FocusTree,
  type FocusTreeNode,
  type NewFocusSuggestion,
} from '../types'
import { shouldConsiderDelegatedFocus } from './bindingLandmarks'

/** Looks at once whether focus goes with the node; the answer asks, after the removal, where to. */
export function getDelegatedFocusOnRemovalIfFocusWithin(
  tree: FocusTree,
  node: FocusTreeNode,
  currentFocus: CurrentFocus,
  parentId: number | undefined,
): () => NewFocusSuggestion | undefined {
  const focusedId = getIdFromAliasOrId(tree, currentFocus.id)
  const isFocusWithin = shouldConsiderDelegatedFocus(tree, focusedId, node)
  return () =>
    isFocusWithin && parentId !== undefined
      ? getDelegatedFocusFromAncestor(tree, parentId, DelegationOrigin.Mutation)
      : undefined
}
