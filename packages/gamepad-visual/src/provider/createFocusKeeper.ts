import {
  createFacet,
  mapFacetsLightweight,
  NO_VALUE,
  strictShallowObjectEqualityCheck,
  type Facet,
} from '@pallix/vessa'
import {
  containerHasEnabledItems,
  DelegationOrigin,
  FocusOrigin,
  FocusTreeNodeType,
  getAlias,
  getAliasHolderIds,
  getBindingAncestorId,
  getDelegatedFocusFromAncestor,
  getElement,
  getHeirInRow,
  getEnabledBindingLandmarkDescendant,
  getIdFromAliasOrId,
  getNames,
  isAbandoned,
  isAncestorOf,
  isFocusable,
  isFocusContainer,
  isNodeEnabled,
  notifyAncestorsOfDecedentFocus,
  notifyNodesOfBlurAndFocus,
  passOn,
  putFocusTreeNode,
  putShortcut,
  removeFocusTreeNode,
  removeShortcut,
  resetNavigationDirection,
  ROOT_NODE_ID,
  type CurrentFocus,
  type FocusIdentity,
  type FocusTree,
  type NewFocusSuggestion,
} from '@pallix/navigation-focus-tree'
import { flatMap } from 'es-toolkit'
import { findInputLegends } from '../contexts/findInputLegends'
import type { SetFocusedId } from '../contexts/focus'
import type { FocusTreeAPI } from '../contexts/focusTreeAPI'
import type { InputLegends } from '../contexts/input'
import { scrollIntoFocused, type StopScrolling } from '../scrollIntoFocused'
import { noteChange } from '../presses'

/** What the keeper reads at the moment it needs it, so that new props rebuild nothing. */
export interface FocusSurroundings {
  /** Whether the player used the keyboard or a gamepad last. */
  isLastInputFocus: Facet<boolean>
  disabledTransition: Facet<boolean>
  onFocusedIdChange?: (focused: FocusIdentity) => void
  onFocusTreeChange?: (tree: FocusTree) => void
}

export type FocusKeeper = ReturnType<typeof createFocusKeeper>

const keepFocus = () => {}

/** The page's location and its first focus may name an item that is not there yet. */
const isLink = (origin: FocusOrigin) => origin === FocusOrigin.URL || origin === FocusOrigin.Initial

/**
 * Owns the current focus of a tree. Every change of focus, whatever its reason, goes through
 * `setFocus`, and every change of the tree through `changeTree`, which decides what has focus then.
 *
 * `current` holds the focus as it was named, by alias or by number, and is right also during a
 * change. The facets only tell others.
 */
export function createFocusKeeper(
  tree: FocusTree,
  initialFocusedId: FocusIdentity | undefined,
  surroundings: { readonly current: FocusSurroundings },
) {
  let current: CurrentFocus = {
    id: initialFocusedId ?? ROOT_NODE_ID,
    origin: FocusOrigin.Initial,
  }
  /** The node that has the focus. There is none until the target of a link comes. */
  let holderId = getIdFromAliasOrId(tree, current.id)
  /** Names of what takes the focus as it comes: a link's target, or what had it on the way back. */
  let awaited: readonly FocusIdentity[] = []
  let stopScrolling: StopScrolling | undefined
  const focus = createFacet<CurrentFocus>({ initialValue: current })
  const inputLegends = createFacet<InputLegends>({
    initialValue: initialFocusedId === undefined ? {} : findInputLegends(tree, initialFocusedId),
    equalityCheck: strictShallowObjectEqualityCheck,
  })

  const resolve = (identity: FocusIdentity) => getIdFromAliasOrId(tree, identity)
  const updateLegends = () => inputLegends.set(findInputLegends(tree, current.id))

  const canFocus = (identity: FocusIdentity) => {
    const node = getElement(tree, identity)
    return (
      node !== undefined &&
      isFocusable(node) &&
      isNodeEnabled(tree, identity) &&
      !isAbandoned(tree, node)
    )
  }

  /** Another screen may have taken the node's alias; then only its number names it. */
  const getName = (id: number): FocusIdentity => {
    const alias = getAlias(tree, id)
    return alias !== undefined && resolve(alias) === id ? alias : id
  }

  const scrollIntoView = () => {
    const { isLastInputFocus, disabledTransition } = surroundings.current
    // A player who points at something sees it already.
    if (isLastInputFocus.get() !== true) return
    stopScrolling = scrollIntoFocused(tree, current.id, disabledTransition.get() === true)
  }

  /** A landmark names the item to focus. It has the focus itself only while it is empty. */
  function enter(identity: FocusIdentity): FocusIdentity {
    const node = getElement(tree, identity)
    if (!node || node.type === FocusTreeNodeType.ITEM || !containerHasEnabledItems(tree, node)) {
      return identity
    }
    return getDelegatedFocusFromAncestor(tree, node.id, DelegationOrigin.Mutation)?.id ?? identity
  }

  function setFocus(identity: FocusIdentity, origin: FocusOrigin) {
    const { isLastInputFocus, disabledTransition, onFocusedIdChange } = surroundings.current
    if (isLastInputFocus.get() === NO_VALUE || disabledTransition.get() === NO_VALUE) return
    const target = enter(identity)
    const targetId = resolve(target)
    const nodeId = targetId === holderId || canFocus(target) ? targetId : undefined
    const id = nodeId === undefined ? target : getName(nodeId)
    if (id === current.id && nodeId === holderId) return

    const previousId = holderId
    // Where a link leads is still the link's choice when it comes.
    const change = { id, origin: id === current.id ? current.origin : origin }
    current = change
    holderId = nodeId
    if (nodeId !== previousId && origin !== FocusOrigin.PointerInput) noteChange()
    focus.set(change)
    onFocusedIdChange?.(id)
    notifyAncestorsOfDecedentFocus(tree, id, change.origin)
    notifyNodesOfBlurAndFocus(tree, previousId, id)
    updateLegends()
    scrollIntoView()
  }

  /** For a focused item that goes: the player hasn't asked for the item that has the focus now. */
  function passFocusTo(heir: number) {
    setFocus(heir, current.origin)
    noteChange()
  }

  /** The player moves the focus, or a screen does for them. */
  function changeFocus(identity: FocusIdentity | undefined, origin: FocusOrigin) {
    awaited = []
    if (identity !== undefined) setFocus(identity, origin)
  }

  /** The awaited item, if it is there and no dialog lies over it. */
  function findAwaited(next: FocusIdentity): FocusIdentity | undefined {
    const id = flatMap(awaited, (name) =>
      typeof name === 'string' ? getAliasHolderIds(tree, name) : [name],
    ).find(canFocus)
    if (id === undefined) return undefined
    const nextId = resolve(next) ?? ROOT_NODE_ID
    const dialogId = getBindingAncestorId(tree, nextId)
    if (dialogId !== null && !isAncestorOf(tree, dialogId, id)) return undefined
    // A landmark that was remembered is content with any of its items.
    return isAncestorOf(tree, id, nextId) ? next : id
  }

  /** Changes the tree, and decides what has the focus after that. */
  function changeTree(change: (mayTakeFocus: boolean) => NewFocusSuggestion | undefined) {
    // Until the target of a link comes, nothing else takes the focus.
    const isLinkMissing = isLink(current.origin) && resolve(current.id) === undefined
    const suggested = change(!isLinkMissing)?.id
    // By number, since another node may have taken the alias.
    const held = holderId !== undefined && tree.elements.has(holderId) ? holderId : current.id
    const found = findAwaited(suggested ?? held)

    setFocus(
      // A link's target, or what the player has come back to.
      found ??
        // What the change calls for: a dialog that opens, or the neighbour of an item that goes.
        suggested ??
        // What had the focus: an item, or a landmark until its first item comes.
        held,
      FocusOrigin.FocusTreeMutation,
    )
    surroundings.current.onFocusTreeChange?.(tree)
  }

  const isFocusWithin = (id: number) => holderId !== undefined && isAncestorOf(tree, id, holderId)

  /** Shortcuts elsewhere cannot be reached from the focused node and change no legend. */
  function changeShortcut(id: number, change: () => void) {
    change()
    if (holderId === id || isFocusWithin(id)) updateLegends()
    surroundings.current.onFocusTreeChange?.(tree)
  }

  /** Does not look at the target: a link may name an item that is not there yet. */
  function requestFocus(id: FocusIdentity, origin: FocusOrigin, isDefault = false): () => void {
    const previous = current
    resetNavigationDirection(tree)
    if (isDefault && canFocus(previous.id)) return keepFocus
    changeFocus(id, origin)
    if (isLink(origin)) awaited = [id]
    return () => {
      resetNavigationDirection(tree)
      if (canFocus(previous.id)) changeFocus(previous.id, previous.origin)
    }
  }

  const setFocusedId: SetFocusedId = (id, isDefault, origin = FocusOrigin.ImperativeSetFocus) =>
    canFocus(id) ? requestFocus(id, origin, isDefault) : keepFocus

  const api: Omit<FocusTreeAPI, 'press'> = {
    putNode: (node, parentId) =>
      changeTree((mayTakeFocus) => putFocusTreeNode(tree, node, parentId, current, mayTakeFocus)),
    removeNode: (id) => {
      const heir = holderId === id ? getHeirInRow(tree, id) : undefined
      if (heir !== undefined) passFocusTo(heir)
      changeTree(() => removeFocusTreeNode(tree, id, current))
    },
    putShortcut: (id, button, shortcut) =>
      changeShortcut(id, () => putShortcut(tree, id, button, shortcut)),
    removeShortcut: (id, button) => changeShortcut(id, () => removeShortcut(tree, id, button)),
    nameFocused: () => (holderId === undefined ? [] : getNames(tree, holderId)),
    awaitFocus: (names) => void (awaited = names),
    followAlias: () => {
      if (awaited.length === 0 && typeof current.id === 'string') awaited = [current.id]
    },
    isFocused: (id) => holderId === id,
    isFocusWithin,
    passOnFocus: (rowId, heirId) => {
      const heir = passOn(tree, rowId, heirId, holderId)
      if (heir !== undefined && canFocus(heir)) passFocusTo(heir)
    },
    scrollIntoView,
    reveal: (opened) => {
      const isJump = surroundings.current.disabledTransition.get() === true
      stopScrolling = scrollIntoFocused(tree, current.id, isJump, opened)
    },
    isFocusable: canFocus,
    containerHasEnabledItems: (identity) => {
      const node = getElement(tree, identity)
      return node !== undefined && isFocusContainer(node) && containerHasEnabledItems(tree, node)
    },
    getElement: (identity) => getElement(tree, identity),
    getAliasHolderIds: (alias) => getAliasHolderIds(tree, alias),
    isAncestorOf: (ancestorId, id) => isAncestorOf(tree, ancestorId, id),
    getDynasty: (id) => tree.dynasty.get(id),
    getEnabledBindingLandmarkDescendant: (id) => getEnabledBindingLandmarkDescendant(tree, id),
  }

  return {
    tree,
    api,
    inputLegends,
    focusedId: mapFacetsLightweight([focus], ({ id }) => id),
    lastFocusOrigin: mapFacetsLightweight([focus], ({ origin }) => origin),
    getFocused: () => current.id,
    getFocusedNodeId: () => holderId,
    changeFocus,
    requestFocus,
    setFocusedId,
    scrollIntoView,
    stopScrolling: () => stopScrolling?.(),
  }
}
