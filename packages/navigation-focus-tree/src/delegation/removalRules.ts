/*
 * Keeps focus from being lost with a removed node. Whether focus was inside is settled before the
 * removal, while the search for a new holder starts at the parent and sees the tree as it is
 * afterwards.
 */
import { getDelegatedFocusFromAncestor, getIdFromAliasOrId } from '../queries'
import {
  DelegationOrigin,
  type CurrentFocus,
  type FocusTree,
  type FocusTreeNode,
  type NewFocusSuggestion,
} from '../types'
import { shouldConsiderDelegatedFocus } from './bindingLandmarks'

/** Checks now whether the node holds focus, and returns what finds the next focus afterwards. */
export function getDelegatedFocusOnRemovalIfFocusWithin(
  tree: FocusTree,
  node: FocusTreeNode,
  currentFocus: CurrentFocus,
  parentId: number | undefined,
): () => NewFocusSuggestion | undefined {
  const focusedId = getIdFromAliasOrId(tree, currentFocus.id)
  const isFocusWithin = shouldConsiderDelegatedFocus(tree, focusedId, node)
  // Without a parent there is nowhere to start the search, so the result is undefined.
  return () =>
    isFocusWithin && parentId !== undefined
      ? getDelegatedFocusFromAncestor(tree, parentId, DelegationOrigin.Mutation)
      : undefined
}
