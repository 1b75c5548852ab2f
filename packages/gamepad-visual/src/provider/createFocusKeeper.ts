import {
  createFacet,
  mapFacetsLightweight,
  NO_VALUE,
  strictShallowObjectEqualityCheck,
  type Facet,
} from '@pallix/vessa'
import {
  containerHasEnabledItems,
  FocusOrigin,
  getAlias,
  getAliasHolderIds,
  getBindingAncestorId,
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

/**
 * Owns the current focus of a tree. Every change of focus, whatever its reason, goes through
 * `changeFocus`, and every change of the tree through `changeTree`.
 *
 * The focus is held as it was named, by alias or by number, in `current`: the truth for everything
 * that reads it during a change. The facets beside it are for whoever follows it.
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
  /** What the player has come back to. It may still have to be built. */
  let awaited: readonly FocusIdentity[] = []
  let stopScrolling: StopScrolling | undefined
  const focus = createFacet<CurrentFocus>({ initialValue: current })
  const inputLegends = createFacet<InputLegends>({
    initialValue: initialFocusedId === undefined ? {} : findInputLegends(tree, initialFocusedId),
    equalityCheck: strictShallowObjectEqualityCheck,
  })

  const resolve = (identity: FocusIdentity) => getIdFromAliasOrId(tree, identity)
  const getFocusedNodeId = () => resolve(current.id)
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
  const getIdentity = (id: number): FocusIdentity => {
    const alias = getAlias(tree, id)
    return alias !== undefined && resolve(alias) === id ? alias : id
  }

  const scrollIntoView = () => {
    const { isLastInputFocus, disabledTransition } = surroundings.current
    // Whoever points at something sees it already.
    if (isLastInputFocus.get() !== true) return
    stopScrolling = scrollIntoFocused(tree, current.id, disabledTransition.get() === true)
  }

  function changeFocus(id: FocusIdentity | undefined, origin: FocusOrigin) {
    const { isLastInputFocus, disabledTransition, onFocusedIdChange } = surroundings.current
    if (isLastInputFocus.get() === NO_VALUE || disabledTransition.get() === NO_VALUE) return
    if (origin !== FocusOrigin.FocusTreeMutation) awaited = []
    if (id === undefined || id === current.id) return

    const previousNodeId = getFocusedNodeId()
    const change = { id, origin }
    current = change
    focus.set(change)
    onFocusedIdChange?.(id)
    notifyAncestorsOfDecedentFocus(tree, id, origin)
    notifyNodesOfBlurAndFocus(tree, previousNodeId, id)
    // Someone who was told may have moved focus on, and that change has done the rest.
    if (current !== change) return
    updateLegends()
    scrollIntoView()
  }

  /**
   * Whether a link has named what holds focus: the page's location, or whoever opened the page. It
   * may name a target that is still to come, and no change of the tree takes focus meanwhile.
   */
  const isFocusLinked = () =>
    current.id !== ROOT_NODE_ID &&
    (current.origin === FocusOrigin.URL || current.origin === FocusOrigin.Initial)

  /** Until the player moves, what they have come back to takes the focus whenever it is there. */
  function takeAwaitedFocus() {
    if (awaited.length === 0 || isFocusLinked()) return
    const id = flatMap(awaited, (name) =>
      typeof name === 'string' ? getAliasHolderIds(tree, name) : [name],
    ).find(canFocus)
    const focusedId = getFocusedNodeId()
    if (id === undefined || id === focusedId) return
    // A dialog that has opened meanwhile keeps the focus.
    const dialogId = focusedId === undefined ? null : getBindingAncestorId(tree, focusedId)
    if (dialogId !== null && !isAncestorOf(tree, dialogId, id)) return
    changeFocus(getIdentity(id), FocusOrigin.FocusTreeMutation)
  }

  /** Changes the tree and brings focus where it belongs after that. */
  function changeTree(change: () => NewFocusSuggestion | undefined, isRemoval = false) {
    const before = getFocusedNodeId()
    const wasLinkAwaited = isFocusLinked() && !canFocus(current.id)
    const suggestion = change()
    const after = getFocusedNodeId()
    const isLinkReached = isFocusLinked() && canFocus(current.id)

    if (isLinkReached && wasLinkAwaited) {
      // The target has arrived, often by a landmark around it that asks for focus itself: it has it.
      notifyAncestorsOfDecedentFocus(tree, current.id, current.origin)
      if (after !== before) notifyNodesOfBlurAndFocus(tree, before, current.id)
      updateLegends()
      scrollIntoView()
    } else if (suggestion && !(isLinkReached && isRemoval)) {
      // What a leaving screen suggests must not take focus from the target of the way back.
      changeFocus(suggestion.id, FocusOrigin.FocusTreeMutation)
    } else if (after !== before) {
      if (before !== undefined && tree.elements.has(before) && !isFocusLinked()) {
        // Another node has taken the alias. Focus stays where the player sees it.
        current = { id: before, origin: current.origin }
        focus.set(current)
      } else {
        notifyNodesOfBlurAndFocus(tree, before, current.id)
      }
    }
    takeAwaitedFocus()
    surroundings.current.onFocusTreeChange?.(tree)
  }

  /** Shortcuts elsewhere cannot be reached from the focused node and change no legend. */
  function changeShortcut(id: number, change: () => void) {
    change()
    const focusedId = getFocusedNodeId()
    if (focusedId !== undefined && (focusedId === id || isAncestorOf(tree, id, focusedId))) {
      updateLegends()
    }
    surroundings.current.onFocusTreeChange?.(tree)
  }

  /** Does not look at the target: a link may name one that is still to come. */
  function requestFocus(id: FocusIdentity, origin: FocusOrigin, isDefault = false): () => void {
    const previous = current
    resetNavigationDirection(tree)
    if (isDefault && canFocus(previous.id)) return keepFocus
    changeFocus(id, origin)
    return () => {
      resetNavigationDirection(tree)
      if (canFocus(previous.id)) changeFocus(previous.id, previous.origin)
    }
  }

  const setFocusedId: SetFocusedId = (id, isDefault, origin = FocusOrigin.ImperativeSetFocus) =>
    canFocus(id) ? requestFocus(id, origin, isDefault) : keepFocus

  const api: Omit<FocusTreeAPI, 'press'> = {
    putNode: (node, parentId) =>
      changeTree(() => {
        const isLinkMissing = isFocusLinked() && getFocusedNodeId() === undefined
        return putFocusTreeNode(tree, node, parentId, current, !isLinkMissing)
      }),
    removeNode: (id) => {
      const heir = getFocusedNodeId() === id ? getHeirInRow(tree, id) : undefined
      if (heir !== undefined) changeFocus(getIdentity(heir), current.origin)
      changeTree(() => removeFocusTreeNode(tree, id, current), true)
    },
    putShortcut: (id, button, shortcut) =>
      changeShortcut(id, () => putShortcut(tree, id, button, shortcut)),
    removeShortcut: (id, button) => changeShortcut(id, () => removeShortcut(tree, id, button)),
    nameFocused: () => {
      const id = getFocusedNodeId()
      return id === undefined ? [] : getNames(tree, id)
    },
    awaitFocus: (names) => {
      awaited = names
    },
    followAlias: () => {
      if (awaited.length === 0 && typeof current.id === 'string') awaited = [current.id]
    },
    isFocused: (id) => getFocusedNodeId() === id,
    isFocusWithin: (id) => {
      const focusedId = getFocusedNodeId()
      return focusedId !== undefined && isAncestorOf(tree, id, focusedId)
    },
    passOnFocus: (rowId, heirId) => {
      const id = passOn(tree, rowId, heirId, getFocusedNodeId())
      if (id !== undefined && canFocus(id)) changeFocus(getIdentity(id), current.origin)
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
    getFocusedNodeId,
    getIdentity,
    changeFocus,
    requestFocus,
    setFocusedId,
    scrollIntoView,
    stopScrolling: () => stopScrolling?.(),
  }
}
