/*
 * Stores a node and works out whether focus must move as a result. Both entry points first gather
 * facts about the old tree, build the rules from them, then change the tree, and only then ask the
 * rules, taking the first suggestion that comes. A new node is linked to its parent and to the
 * landmark that delegates to it, while an update replaces the stored node and moves its alias.
 * Nodes may arrive in any order, so a late parent collects what is already below it.
 */
import {
  getPutFocusableDelegationFunctions,
  getPutNonFocusableDelegationFunctions,
  getRedelegatedFocusIfFocusedAndAliasChanged,
  type PutFacts,
} from '../delegation/putRules'
import { isDelegatingLandmark, isFocusable } from '../predicates'
import { getIdFromAliasOrId } from '../queries'
import {
  FocusTreeNodeType,
  type CurrentFocus,
  type FocusableNode,
  type FocusIdentity,
  type FocusTree,
  type FocusTreeNode,
  type NewFocusSuggestion,
} from '../types'
import { addAlias, getRegisteredAlias, putAliasForNode } from './aliases'
import { handleTreeStateErrors } from './diagnostics'
import {
  addChild,
  getClosestDelegatingAncestorToFocusTreeNode,
  updateBindingLandmarkDescendants,
  updateDynasty,
  updateDynastyFromBelow,
} from './dynasty'
import { addItemToGridInTree } from './grid'
import { writeDOMData } from './writeDOMData'

/**
 * Puts a node into the tree, or updates it, and returns where focus should go because of that, if
 * anywhere. A node that comes before its parent is not enabled until the parent is there.
 */
export function putFocusTreeNode(
  tree: FocusTree,
  node: FocusTreeNode,
  parentId: number | undefined,
  currentFocus: CurrentFocus,
  shouldSuggestNewFocus: boolean,
): NewFocusSuggestion | undefined {
  return isFocusable(node)
    ? putFocusable(tree, node, parentId, currentFocus, shouldSuggestNewFocus)
    : putNonFocusable(tree, node, parentId, currentFocus, shouldSuggestNewFocus)
}

export function putFocusable(
  tree: FocusTree,
  node: FocusableNode,
  parentId: number | undefined,
  currentFocus: CurrentFocus,
  shouldSuggestNewFocus: boolean,
): NewFocusSuggestion | undefined {
  const facts = readFacts(tree, node, parentId, currentFocus, shouldSuggestNewFocus)
  // The rules are built before the tree changes but called only after it has changed. Keep this
  // line above the calls to putNodeIntoTree.
  const rules = getPutFocusableDelegationFunctions(facts)

  let newIdentity: FocusIdentity | undefined
  if (node.type === FocusTreeNodeType.LANDMARK) {
    newIdentity = putNodeIntoTree(facts)
    writeDOMData(node)
    // The order sets the priority, since `??` calls a later rule only when the earlier ones gave
    // nothing. A suggestion found here also skips the shared rules further down.
    const suggestion =
      rules.delegateFocusOnLandmarkIdentityChanged() ??
      rules.delegateFocusOnBindingLandmarkCase() ??
      rules.delegateFocusFromAbandonedLandmark()
    if (suggestion) return suggestion
  } else {
    writeDOMData(node)
    newIdentity = putNodeIntoTree(facts)
    // If the grid landmark is not in the tree yet, parentNode is undefined and the item gets no
    // slot. It gets one when it is put again after the landmark.
    addItemToGridInTree(tree, node, facts.parentNode)
  }

  // The changed identity comes last, so a rule that moves focus elsewhere wins over one that only
  // renames the current focus.
  return (
    rules.delegateFocusIfFocusableAliasChanged() ??
    rules.delegateFocusOnDelegatingAncestorHasNoEnabledChildren() ??
    getRedelegatedFocusIfFocusedAndAliasChanged(
      shouldSuggestNewFocus,
      node,
      facts.focusedId,
      newIdentity,
    )
  )
}

export function putNonFocusable(
  tree: FocusTree,
  node: FocusTreeNode,
  parentId: number | undefined,
  currentFocus: CurrentFocus,
  shouldSuggestNewFocus: boolean,
): NewFocusSuggestion | undefined {
  const facts = readFacts(tree, node, parentId, currentFocus, shouldSuggestNewFocus)
  const rules = getPutNonFocusableDelegationFunctions(facts)
  putNodeIntoTree(facts)
  return (
    rules.delegateFocusOnDelegatingAncestorHasNoEnabledChildren() ??
    rules.delegateFocusOnNonFocusableDisabled()
  )
}

/** The rules compare the tree before and after, so this is read before anything changes. */
function readFacts(
  tree: FocusTree,
  node: FocusTreeNode,
  parentId: number | undefined,
  currentFocus: CurrentFocus,
  shouldSuggestNewFocus: boolean,
): PutFacts {
  const previousNode = tree.elements.get(node.id)
  // This can be undefined even when parentId is given, because children may be put before their
  // parent.
  const parentNode = parentId === undefined ? undefined : tree.elements.get(parentId)
  // The focused id is resolved here because currentFocus may hold an alias, which the put may take
  // away from the node or hand to another one.
  return {
    tree,
    node,
    previousNode,
    parentId,
    parentNode,
    closestDelegatingAncestor: getClosestDelegatingAncestorToFocusTreeNode(
      tree,
      previousNode,
      parentNode,
    ),
    focusedId: getIdFromAliasOrId(tree, currentFocus.id),
    currentFocus,
    shouldSuggestNewFocus,
  }
}

/** Returns the node's new focus identity when an update has changed it. */
function putNodeIntoTree(facts: PutFacts): FocusIdentity | undefined {
  const { tree, node, previousNode } = facts
  handleTreeStateErrors(node, tree)
  // A first put reports no new identity, and only a first put uses parentId to link the node.
  if (previousNode) return putNode(tree, node, previousNode)
  addNode(facts)
  return undefined
}

function addNode({ tree, node, parentId, closestDelegatingAncestor }: PutFacts): void {
  tree.elements.set(node.id, node)
  const alias = getRegisteredAlias(node)
  if (alias !== undefined) addAlias(tree, alias, node.id)
  if (parentId !== undefined) {
    // The link is made even when the parent is not stored yet, so that the parent finds its
    // children when it comes.
    addChild(tree, parentId, node.id)
    updateDynasty(tree, node, closestDelegatingAncestor)
    updateBindingLandmarkDescendants(tree, node, parentId)
  }
  // A delegating landmark gathers the nodes below it for itself. Any other node passes them to the
  // landmark above: if item 7 was put under group 100 before the group itself, putting the group
  // adds 7 to that landmark's dynasty.
  const head = isDelegatingLandmark(node) ? node : closestDelegatingAncestor
  if (head) updateDynastyFromBelow(tree, head.id, node.id)
}

/**
 * No parent is passed in, so the node keeps its parent and its place among its siblings whatever
 * the caller named this time.
 */
function putNode(
  tree: FocusTree,
  node: FocusTreeNode,
  previousNode: FocusTreeNode,
): FocusIdentity | undefined {
  const newIdentity = putAliasForNode(tree, previousNode, node)
  tree.elements.set(node.id, node)
  // A landmark that gives up focus control keeps its dynasty, for when it takes control again.
  if (isFocusable(node)) {
    const wasDelegating = isDelegatingLandmark(previousNode)
    const isDelegating = isDelegatingLandmark(node)
    if (!wasDelegating && isDelegating) updateDynastyFromBelow(tree, node.id, node.id)
    if (wasDelegating && !isDelegating) tree.dynasty.delete(node.id)
  }
  return newIdentity
}
