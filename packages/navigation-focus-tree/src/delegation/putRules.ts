import {
  isAvailableFocusableOrEnabledNonFocusable,
  isDelegatingLandmark,
  isFocusable,
  isFocusTreeNodeBecomingDisabled,
} from '../predicates'
import {
  doesDynastyHaveAnyEnabledItems,
  getDelegatedFocusFromAncestor,
  isAbandoned,
  isAncestorOf,
  isNodeEnabled,
} from '../queries'
import { getDelegateCandidate } from '../root'
import {
  DelegationOrigin,
  FocusOrigin,
  FocusTreeNodeType,
  NewFocusSuggestionReason,
  type CurrentFocus,
  type DelegatingLandmark,
  type FocusIdentity,
  type FocusTree,
  type FocusTreeNode,
  type NewFocusSuggestion,
  type RootNode,
} from '../types'
import {
  isLandmarkBecomingDisabled,
  shouldConsiderDelegatedFocus,
  updateFocusOnBindingLandmarkDisabling,
  updateFocusOnBindingLandmarkEnabling,
} from './bindingLandmarks'

// Each rule covers one reason why putting a node can move focus. The facts are read before the tree
// changes. The rules run after that, in order, until one of them has a suggestion; the others must
// not have changed anything.

type Rule = () => NewFocusSuggestion | undefined

/** What was true just before a node was put. */
export interface PutFacts {
  tree: FocusTree
  node: FocusTreeNode
  previousNode: FocusTreeNode | undefined
  /** May name a parent that is still to come: `parentNode` is then absent. */
  parentId: number | undefined
  parentNode: FocusTreeNode | undefined
  closestDelegatingAncestor: DelegatingLandmark | RootNode | null
  focusedId: number | undefined
  currentFocus: CurrentFocus
  /** Off while a deep link waits for its target: then nothing may take focus away. */
  shouldSuggestNewFocus: boolean
}

function getFocusableEnabledStatus({ tree, node, previousNode, parentNode }: PutFacts) {
  const isEnabled =
    isAvailableFocusableOrEnabledNonFocusable(node) &&
    parentNode !== undefined &&
    isNodeEnabled(tree, parentNode.id)
  const wasEnabled =
    previousNode !== undefined && isAvailableFocusableOrEnabledNonFocusable(previousNode)
  return { isEnabled, isNewlyEnabled: isEnabled && !wasEnabled }
}

/** An empty landmark (or root) that holds focus hands it to the first item that comes. */
function getEmptyAncestorRule(facts: PutFacts, isNewlyEnabled: boolean): Rule {
  const { tree, closestDelegatingAncestor: ancestor, focusedId, shouldSuggestNewFocus } = facts
  if (!shouldSuggestNewFocus || !isNewlyEnabled || !ancestor || ancestor.id !== focusedId) {
    return () => undefined
  }
  const dynasty = tree.dynasty.get(ancestor.id)
  const wasEmpty = !dynasty || !doesDynastyHaveAnyEnabledItems(tree, dynasty)
  return () => (wasEmpty ? getDelegateCandidate(ancestor) : undefined)
}

export function getPutFocusableDelegationFunctions(facts: PutFacts) {
  const { tree, node, previousNode, closestDelegatingAncestor } = facts
  const { focusedId, currentFocus, shouldSuggestNewFocus } = facts
  const { isEnabled, isNewlyEnabled } = getFocusableEnabledStatus(facts)
  const wasFocusPlacedByTree = currentFocus.origin === FocusOrigin.FocusTreeMutation

  const rules = {
    /** The landmark now stands for other content, so its memory or alias may name another node. */
    delegateFocusOnLandmarkIdentityChanged() {
      if (!shouldSuggestNewFocus) return undefined
      if (!isDelegatingLandmark(previousNode) || !isDelegatingLandmark(node)) return undefined
      const hasChanged =
        node.landmarkKey !== previousNode.landmarkKey ||
        (wasFocusPlacedByTree && node.delegateFocusByAlias !== previousNode.delegateFocusByAlias)
      return hasChanged && shouldConsiderDelegatedFocus(tree, focusedId, node)
        ? getDelegateCandidate(node)
        : undefined
    },

    delegateFocusOnBindingLandmarkCase() {
      if (node.type !== FocusTreeNodeType.LANDMARK) return undefined
      if (isLandmarkBecomingDisabled(previousNode, node)) {
        return updateFocusOnBindingLandmarkDisabling(tree, node, focusedId, shouldSuggestNewFocus)
      }
      return shouldSuggestNewFocus && isNewlyEnabled
        ? updateFocusOnBindingLandmarkEnabling(tree, node)
        : undefined
    },

    /** The focused landmark was waiting for items, and now releases focus when empty. */
    delegateFocusFromAbandonedLandmark() {
      const focused = focusedId === undefined ? undefined : tree.elements.get(focusedId)
      return shouldSuggestNewFocus && focused && isAbandoned(tree, focused)
        ? getDelegatedFocusFromAncestor(tree, focused.id, DelegationOrigin.Mutation)
        : undefined
    },

    /**
     * A landmark that delegates by alias or from memory may have been waiting for this very item.
     * Focus that the player placed is left alone.
     */
    delegateFocusIfFocusableAliasChanged() {
      if (!shouldSuggestNewFocus || !isEnabled || !wasFocusPlacedByTree) return undefined
      if (previousNode && !isFocusable(previousNode)) return undefined
      const hasNewAlias = !previousNode || (isFocusable(node) && node.alias !== previousNode.alias)
      if (!hasNewAlias && !isNewlyEnabled) return undefined
      const landmark = closestDelegatingAncestor
      if (!isDelegatingLandmark(landmark)) return undefined
      if (landmark.delegateFocusByAlias === undefined && !landmark.delegationMemoryStack) {
        return undefined
      }
      return shouldConsiderDelegatedFocus(tree, focusedId, landmark)
        ? getDelegateCandidate(landmark)
        : undefined
    },

    delegateFocusOnDelegatingAncestorHasNoEnabledChildren: getEmptyAncestorRule(
      facts,
      isNewlyEnabled,
    ),
  } satisfies Record<string, Rule>
  return rules
}

export function getPutNonFocusableDelegationFunctions(facts: PutFacts) {
  const { tree, node, previousNode, closestDelegatingAncestor, focusedId } = facts
  const takesFocusAway =
    facts.shouldSuggestNewFocus &&
    previousNode !== undefined &&
    isFocusTreeNodeBecomingDisabled(previousNode, node) &&
    focusedId !== undefined &&
    isAncestorOf(tree, node.id, focusedId)

  const rules = {
    delegateFocusOnDelegatingAncestorHasNoEnabledChildren: getEmptyAncestorRule(
      facts,
      getFocusableEnabledStatus(facts).isNewlyEnabled,
    ),

    delegateFocusOnNonFocusableDisabled() {
      return takesFocusAway && closestDelegatingAncestor
        ? getDelegateCandidate(closestDelegatingAncestor)
        : undefined
    },
  } satisfies Record<string, Rule>
  return rules
}

/** Focus is held by alias, so it follows when the focused node's alias changes. */
export function getRedelegatedFocusIfFocusedAndAliasChanged(
  shouldSuggestNewFocus: boolean,
  node: FocusTreeNode,
  focusedId: number | undefined,
  newIdentity: FocusIdentity | undefined,
): NewFocusSuggestion | undefined {
  return shouldSuggestNewFocus && newIdentity !== undefined && focusedId === node.id
    ? { id: newIdentity, reason: NewFocusSuggestionReason.FocusableAliasMutation }
    : undefined
}
