import { createContext, useContext } from 'react'
import type {
  BindingLandmark,
  ButtonType,
  FocusIdentity,
  FocusOrigin,
  FocusTreeNode,
  RootNode,
  Shortcut,
} from '@pallix/navigation-focus-tree'
import { noop } from 'es-toolkit'
import type { OpenedContent } from '../scrollIntoFocused'

/** Everything that landmarks, groups, items and shortcuts do with the focus tree. */
export interface FocusTreeAPI {
  press: (button: ButtonType, origin?: FocusOrigin) => void
  /** Puts a node, or updates it; focus follows when the change calls for it. */
  putNode: (node: Exclude<FocusTreeNode, RootNode>, parentId: number | undefined) => void
  removeNode: (id: number) => void
  /** A node holds one shortcut per button. */
  putShortcut: (id: number, button: ButtonType, shortcut: Shortcut) => void
  removeShortcut: (id: number, button: ButtonType) => void
  /** The names of what holds focus now, by which it can be awaited later. */
  nameFocused: () => readonly FocusIdentity[]
  /**
   * Names the item that is to hold focus until the player moves it, the best name first. It may
   * come late, go and come again. Without names, nothing is awaited any more.
   */
  awaitFocus: (names: readonly FocusIdentity[]) => void
  /**
   * Lets the focus follow its alias to other items, until the player moves it. For items that keep
   * their places and are named after their records, when the records are about to move.
   */
  followAlias: () => void
  isFocused: (id: number) => boolean
  isFocusWithin: (id: number) => boolean
  /** Lets the row of a list, or a single item, take over focus and memory from another. */
  passOnFocus: (rowId: number, heirId: number) => void
  /** Brings what holds focus into view again, unless the player points at things. */
  scrollIntoView: () => void
  /** Scrolls to what a press on the focused item has opened. */
  reveal: (opened: OpenedContent) => void
  /** The node exists, can take focus and nothing around it is disabled or hidden. */
  isFocusable: (aliasOrId: FocusIdentity) => boolean
  containerHasEnabledItems: (aliasOrId: FocusIdentity) => boolean
  getElement: (aliasOrId: FocusIdentity) => FocusTreeNode | undefined
  /** The nodes of that name, on this screen and on others that are still mounted. */
  getAliasHolderIds: (alias: string) => readonly number[]
  isAncestorOf: (ancestorId: number, id: number) => boolean
  /** The nodes that a delegating landmark may hand focus to. */
  getDynasty: (id: number) => ReadonlySet<number> | undefined
  getEnabledBindingLandmarkDescendant: (id: number) => BindingLandmark | undefined
}

/** The reference never changes, so that no focus change renders anybody. */
export interface FocusTreeAPIRef {
  readonly current: FocusTreeAPI
}

const no = () => false
const nothing = () => undefined

export const FocusTreeAPIContext = createContext<FocusTreeAPIRef>({
  current: {
    press: noop,
    putNode: noop,
    removeNode: noop,
    putShortcut: noop,
    removeShortcut: noop,
    nameFocused: () => [],
    awaitFocus: noop,
    followAlias: noop,
    isFocused: no,
    isFocusWithin: no,
    passOnFocus: noop,
    scrollIntoView: noop,
    reveal: noop,
    isFocusable: no,
    containerHasEnabledItems: no,
    getElement: nothing,
    getAliasHolderIds: () => [],
    isAncestorOf: no,
    getDynasty: nothing,
    getEnabledBindingLandmarkDescendant: nothing,
  },
})

export const FocusTreeAPIProvider = FocusTreeAPIContext.Provider

export const useFocusTreeAPI = () => useContext(FocusTreeAPIContext)
