/*
 * Sets up a tree, a page and a current focus that tests drive through a few helpers. Each helper
 * that adds, changes or removes a node goes through the real mutation functions, and any
 * suggestion they return is written into the shared focus object, which the next mutation then
 * receives. Node ids count up from the root's, so the first node made gets the id after it.
 */
import { putFocusTreeNode, removeFocusTreeNode } from './mutation'
import { getFreshTree, ROOT_NODE_ID } from './root'
import {
  FocusOrigin,
  FocusTreeNodeType,
  NewFocusSuggestionReason,
  type CurrentFocus,
  type FocusGroupNode,
  type FocusTreeNode,
  type FocusIdentity,
  type ItemNode,
  type LandmarkNode,
} from './types'

export type Box = [left: number, top: number, width: number, height: number]

/** An element on the page at a fixed place. */
export function createElement([left, top, width, height]: Box): HTMLElement {
  const element = document.createElement('div')
  // jsdom does no layout and would report zeros for each element, so the box is supplied by hand.
  element.getBoundingClientRect = () => new DOMRect(left, top, width, height)
  return element
}

interface LandmarkOptions extends Partial<LandmarkNode> {
  /** What the landmark answers when it is asked; itself unless given. */
  delegatesTo?: () => FocusIdentity | undefined
}

/** For tests: a tree on a real page, with focus that follows the tree's suggestions. */
export function createTestTree() {
  const tree = getFreshTree()
  const focus: CurrentFocus = { id: ROOT_NODE_ID, origin: FocusOrigin.FocusTreeMutation }
  // The page outlives a single test, so elements left by an earlier tree are cleared before this
  // one adds its own.
  document.body.replaceChildren()
  let lastId: number = ROOT_NODE_ID

  const follow = (suggestion: ReturnType<typeof putFocusTreeNode>) => {
    if (suggestion) {
      // The object is changed in place because the test holds the same reference and reads focus
      // from it.
      focus.id = suggestion.id
      focus.origin = FocusOrigin.FocusTreeMutation
    }
    return suggestion
  }

  const put = (node: FocusTreeNode, parentId?: number, shouldSuggestNewFocus = true) =>
    follow(putFocusTreeNode(tree, node, parentId, focus, shouldSuggestNewFocus))

  const createRef = (box: Box, parentId: number) => {
    const parent = tree.elements.get(parentId)
    // Groups have no element, so what is put in one lands directly in the body, as do children of
    // a parent whose ref is null.
    const container = parent && 'ref' in parent && parent.ref ? parent.ref : document.body
    return container.appendChild(createElement(box))
  }

  const common = () => ({ id: ++lastId, disabled: false, hidden: false })

  return {
    tree,
    focus,
    put,
    item(parentId: number, box: Box = [0, 0, 10, 10], options: Partial<ItemNode> = {}): number {
      const ref = createRef(box, parentId)
      // The options are spread last, so a test can override any default, including ref with null.
      put({ ...common(), type: FocusTreeNodeType.ITEM, ref, ...options }, parentId)
      return lastId
    },
    landmark(
      parentId: number,
      { delegatesTo, ...options }: LandmarkOptions = {},
      box: Box = [0, 0, 10, 10],
    ): number {
      // The id is taken once and kept, because the delegate function answers with it later, when
      // lastId may have moved on.
      const base = common()
      const ref = createRef(box, parentId)
      const getDelegatedFocus = () => {
        const id = delegatesTo ? delegatesTo() : base.id
        return id === undefined
          ? undefined
          : { id, reason: NewFocusSuggestionReason.DefaultDelegation }
      }
      put(
        { ...base, type: FocusTreeNodeType.LANDMARK, ref, getDelegatedFocus, ...options },
        parentId,
      )
      return base.id
    },
    group(parentId: number, options: Partial<FocusGroupNode> = {}): number {
      put({ ...common(), type: FocusTreeNodeType.FOCUS_GROUP, ...options }, parentId)
      return lastId
    },
    update(
      id: number,
      change: Partial<ItemNode> | Partial<LandmarkNode>,
      shouldSuggestNewFocus?: boolean,
    ) {
      // The change belongs to the kind of node that the id names.
      const node = { ...tree.elements.get(id), ...change } as ItemNode | LandmarkNode
      return put(node, tree.parents.get(id), shouldSuggestNewFocus)
    },
    remove: (id: number) => follow(removeFocusTreeNode(tree, id, focus)),
  }
}
