import { NO_VALUE } from '@pallix/vessa'
import {
  ANY_ID_SELECTOR,
  delegateToFirstFound,
  DelegationOrigin,
  getFocusedIdFromDomElement,
  getLandmarkIdFromDomElement,
  isDelegatingLandmark,
  NewFocusSuggestionReason,
  type DelegatingLandmark,
  type DelegationOptions,
  type FocusIdentity,
  type FocusTreeNode,
  type LandmarkNode,
  type NewFocusSuggestion,
} from '@pallix/navigation-focus-tree'
import type { FocusTreeAPI } from '../contexts/focusTreeAPI'

const NO_LANDMARK_KEY = 'NO_LANDMARK_KEY'

export const getMemoryKey = (node: LandmarkNode) => node.landmarkKey ?? NO_LANDMARK_KEY

/**
 * Where focus goes when a landmark is to take it. In this order: into an open binding landmark
 * (a dialog) below, to what held focus last, to the named item, to the first item on the page, and
 * when there is nothing to the landmark itself, to wait for what comes.
 */
export function getLandmarkDelegation(
  api: FocusTreeAPI,
  node: LandmarkNode,
  container: Element | null,
  options: DelegationOptions,
): NewFocusSuggestion | undefined {
  if (node.focusControlDisabled) {
    console.warn('Asked a FocusControlDisabled Landmark to delegate, abort mission. (find out why)')
  }
  const bindingDescendant = api.getEnabledBindingLandmarkDescendant(node.id)
  return (
    (bindingDescendant && ask(api, bindingDescendant, options)) ??
    delegateFromMemory(api, node, options) ??
    delegateByAlias(api, node, options) ??
    delegateToFirstItem(api, node, container, options)
  )
}

function delegateFromMemory(api: FocusTreeAPI, node: LandmarkNode, options: DelegationOptions) {
  const dynasty = api.getDynasty(node.id)
  for (const identity of node.delegationMemoryStack?.get(getMemoryKey(node)) ?? []) {
    const remembered = findAvailable(api, identity, (id) => dynasty?.has(id) === true)
    if (!remembered) continue
    return enter(api, remembered, options, NewFocusSuggestionReason.MemoryDelegation)
  }
  return undefined
}

/** The named item may lie anywhere inside, also in a landmark further in. */
function delegateByAlias(api: FocusTreeAPI, node: LandmarkNode, options: DelegationOptions) {
  if (!node.delegateFocusByAlias) return undefined
  const named = findAvailable(api, node.delegateFocusByAlias, (id) => api.isAncestorOf(node.id, id))
  return named && enter(api, named, options, NewFocusSuggestionReason.AliasDelegation)
}

function delegateToFirstItem(
  api: FocusTreeAPI,
  { id, releasesFocusWhenEmpty }: LandmarkNode,
  container: Element | null,
  { cachedDescendantElements, delegationOrigin }: DelegationOptions,
): NewFocusSuggestion | undefined {
  const elements =
    cachedDescendantElements ?? Array.from(container?.querySelectorAll(ANY_ID_SELECTOR) ?? [])
  const dynasty = api.getDynasty(id)

  // A change of the tree may lead into a landmark whose items are still to come; a player who moves
  // there would be stuck.
  const mayBeEmpty = delegationOrigin === DelegationOrigin.Mutation

  const found = delegateToFirstFound(
    elements,
    (memberId) => dynasty?.has(memberId) === true && api.isFocusable(memberId),
    (landmarkId) => {
      const landmark = api.getElement(landmarkId)
      if (!isDelegatingLandmark(landmark) || !api.isFocusable(landmarkId)) return undefined
      if (!mayBeEmpty && !api.containerHasEnabledItems(landmarkId)) return undefined
      return ask(api, landmark, { cachedDescendantElements: elements, delegationOrigin })
    },
  )
  if (found) return found

  const node = api.getElement(id)
  if (!node || node.disabled || node.hidden || releasesFocusWhenEmpty) return undefined
  return { id, reason: NewFocusSuggestionReason.DefaultDelegation }
}

/** Finds a node by its name in here: another screen may use the same alias. */
function findAvailable(
  api: FocusTreeAPI,
  identity: FocusIdentity,
  isHere: (id: number) => boolean,
): FocusTreeNode | undefined {
  const ids = typeof identity === 'string' ? api.getAliasHolderIds(identity) : [identity]
  const id = ids.find((id) => isHere(id) && api.isFocusable(id))
  return id === undefined ? undefined : api.getElement(id)
}

/** A landmark that was found is asked for one of its items. */
function enter(
  api: FocusTreeAPI,
  node: FocusTreeNode,
  options: DelegationOptions,
  reason: NewFocusSuggestionReason,
): NewFocusSuggestion | undefined {
  return isDelegatingLandmark(node) ? ask(api, node, options) : { id: node.id, reason }
}

function ask(
  api: FocusTreeAPI,
  landmark: DelegatingLandmark,
  { cachedDescendantElements, delegationOrigin }: DelegationOptions,
): NewFocusSuggestion | undefined {
  const suggestion = landmark.getDelegatedFocus({
    cachedDescendantElements: cachedDescendantElements?.filter((element) => {
      const id = getFocusedIdFromDomElement(element) ?? getLandmarkIdFromDomElement(element)
      return id !== undefined && (id === landmark.id || api.isAncestorOf(landmark.id, id))
    }),
    delegationOrigin,
  })
  return suggestion === NO_VALUE ? undefined : suggestion
}
