/*
 * Creates an empty tree and decides where its root sends focus. The root's delegate function
 * closes over the very tree that holds the root, so each request reads the current maps and the
 * live page. It may ask landmarks in turn, and it falls back to the root itself, so its answer is
 * never undefined.
 */
import { NO_VALUE } from '@pallix/vessa'
import { delegateToFirstFound } from './delegation/firstFound'
import { ANY_ID_SELECTOR, createIsElementAncestorOf } from './elementIds'
import { isDelegatingLandmark } from './predicates'
import { getEnabledBindingLandmarkDescendant, isNodeEnabled } from './queries'
import {
  DelegationOrigin,
  FocusTreeNodeType,
  NewFocusSuggestionReason,
  type DelegatingLandmark,
  type FocusTree,
  type NewFocusSuggestion,
} from './types'

export const ROOT_NODE_ID = 1

/** Asks a landmark where focus goes after a change of the tree. */
export function getDelegateCandidate(
  node: Pick<DelegatingLandmark, 'getDelegatedFocus'>,
  cachedDescendantElements?: Element[],
): NewFocusSuggestion | undefined {
  const suggestion = node.getDelegatedFocus({
    cachedDescendantElements,
    delegationOrigin: DelegationOrigin.Mutation,
  })
  return suggestion === NO_VALUE ? undefined : suggestion
}

/**
 * Where the root hands focus: into an open binding landmark, else to the first member of its
 * dynasty, in document order, that can take it.
 */
export function createGetDelegatedFocus(tree: FocusTree, id: number) {
  return (): NewFocusSuggestion => {
    const bindingLandmark = getEnabledBindingLandmarkDescendant(tree, id)
    const bound = bindingLandmark && getDelegateCandidate(bindingLandmark)
    // A binding landmark that has no suggestion does not end the search; the dynasty is tried
    // next.
    if (bound) return bound

    const dynasty = tree.dynasty.get(id)
    // The page is queried once per request, and the list is reused below for each landmark asked.
    // Without a dynasty the query is skipped.
    const elements = dynasty ? Array.from(document.querySelectorAll(ANY_ID_SELECTOR)) : []
    const found = delegateToFirstFound(
      elements,
      (memberId) => dynasty?.has(memberId) === true && isNodeEnabled(tree, memberId),
      (landmarkId) => {
        const landmark = tree.elements.get(landmarkId)
        if (!isDelegatingLandmark(landmark)) return undefined
        // Filtering keeps document order, so the landmark gets its own descendants in that order
        // without querying the page again.
        const inside = elements.filter(createIsElementAncestorOf(tree, landmarkId))
        return getDelegateCandidate(landmark, inside)
      },
    )
    return found ?? { id, reason: NewFocusSuggestionReason.DefaultDelegation }
  }
}

export function getFreshTree(): FocusTree {
  const tree: FocusTree = {
    elements: new Map(),
    children: new Map(),
    parents: new Map(),
    aliases: new Map(),
    shadowedAliases: new Map(),
    shortcuts: new Map(),
    dynasty: new Map(),
    bindingLandmarkDescendants: new Map(),
    bindingLandmarkStack: [],
    grids: new Map(),
  }
  // The tree object must exist before this entry, since the delegate function captures it. The
  // null ref keeps the root out of queries that want an element, while isNodeEnabled accepts a
  // root before it looks at ref.
  tree.elements.set(ROOT_NODE_ID, {
    type: FocusTreeNodeType.ROOT,
    id: ROOT_NODE_ID,
    disabled: false,
    hidden: false,
    ref: null,
    getDelegatedFocus: createGetDelegatedFocus(tree, ROOT_NODE_ID),
  })
  return tree
}
