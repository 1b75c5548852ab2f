import type { NO_VALUE } from '@pallix/vessa'
import type { ButtonType } from './buttons'
import type { Arrows, ScrollAxis } from './directions'

/** What focus can be asked for: a string is always an alias, a number always a node id. */
export type FocusIdentity = string | number

export enum FocusTreeNodeType {
  ITEM = 0,
  FOCUS_GROUP = 1,
  LANDMARK = 2,
  ROOT = 3,
}

/** Why focus moved. */
export enum FocusOrigin {
  Unknown = -1,
  Initial = 0,
  FocusInput = 1,
  PointerInput = 2,
  FocusTreeMutation = 3,
  URL = 4,
  DebugTool = 5,
  ImperativeSetFocus = 6,
}

/** Why a landmark is asked where focus goes inside it. */
export enum DelegationOrigin {
  Unknown = -1,
  Mutation = 1,
  UserInput = 2,
}

export enum NewFocusSuggestionReason {
  /** The asked node itself: it found nothing better. */
  DefaultDelegation = 0,
  FirstFoundDelegation = 1,
  AliasDelegation = 2,
  MemoryDelegation = 3,
  /** The focused node changed its alias, and focus follows. */
  FocusableAliasMutation = 4,
}

export interface NewFocusSuggestion {
  id: FocusIdentity
  reason: NewFocusSuggestionReason
}

export interface CurrentFocus {
  id: FocusIdentity
  origin: FocusOrigin
}

export interface DelegationOptions {
  /** Elements with a node id, in document order, already narrowed to the asked landmark. */
  cachedDescendantElements?: Element[]
  delegationOrigin: DelegationOrigin
}

/** No answer and `NO_VALUE` both mean: nothing to suggest. */
export type GetDelegatedFocus = (
  options: DelegationOptions,
) => NewFocusSuggestion | typeof NO_VALUE | undefined

export interface Shortcut {
  /** Without a callback a shortcut still hides the same button's shortcuts further up. */
  callback?: () => void
  inputLegend?: string
}

export type ScrollAlign = 'center' | 'start' | 'reveal'

interface NodeBase {
  id: number
  /** A disabled or hidden node takes no focus, nor does anything below it. */
  disabled: boolean
  hidden: boolean
}

interface ElementNode extends NodeBase {
  alias?: string
  /** The element that shows the node. Without it a focusable node is never available. */
  ref: Element | null
}

/** A focusable element: a leaf of the tree. */
export interface ItemNode extends ElementNode {
  type: FocusTreeNodeType.ITEM
  scrollSpeedFactor?: number
  scrollAlign?: ScrollAlign
  /** Pixels added to the landmark's own offset. */
  scrollOffset?: number
  disableScrollIntoView?: boolean
  onFocus?: () => void
  onBlur?: () => void
  /** A direction handler that answers true has used up the press. */
  onUp?: () => boolean
  onDown?: () => boolean
  onLeft?: () => boolean
  onRight?: () => boolean
  /** Slot in the parent grid landmark. */
  focusGridIndex?: number
}

/** Groups nodes so that they are disabled or hidden together. */
export interface FocusGroupNode extends NodeBase {
  type: FocusTreeNodeType.FOCUS_GROUP
  /**
   * An element that contains everything below the group. An arrow press measures it first, and its
   * items only if one of them could win: for the blocks of a long list.
   */
  areaRef?: { readonly current: Element | null }
  /** The row of a list: when its focused item goes, another item of the row has the focus. */
  isRow?: boolean
}

export interface LandmarkNode extends ElementNode {
  type: FocusTreeNodeType.LANDMARK
  /** True makes it a plain container that neither takes nor hands on focus. */
  focusControlDisabled?: boolean
  scrollAxis?: ScrollAxis
  scrollIntoViewAlign?: ScrollAlign
  scrollIntoViewOffset?: number
  scrollIntoViewSpeedFactor?: number
  /** True: the right stick scrolls the landmark. Otherwise it moves focus. */
  shouldScrollWithAnalog?: boolean
  isGrid?: boolean
  gridContainerWidth?: number
  gridContainerHeight?: number
  gridItemWidth?: number
  gridItemHeight?: number
  /** Names the node that takes focus in the landmark's place. */
  getDelegatedFocus?: GetDelegatedFocus
  /** Told which node of its dynasty holds focus now. */
  onFocusableOfDynastyFocused?: (aliasOrId: FocusIdentity, origin: FocusOrigin) => void
  /** Once its last item has gone, focus moves on. Others keep it for the items that come next. */
  releasesFocusWhenEmpty?: boolean
  /** Present only on landmarks that keep navigation and shortcuts inside. */
  shouldBindFocus?: true
  delegateFocusByAlias?: string
  /** Selects the list in the delegation memory. */
  landmarkKey?: string
  /** Landmark key to the nodes that held focus, most recent first. */
  delegationMemoryStack?: Map<string, FocusIdentity[]>
}

export interface RootNode extends ElementNode {
  type: FocusTreeNodeType.ROOT
  getDelegatedFocus: GetDelegatedFocus
}

export type FocusableNode = ItemNode | LandmarkNode | RootNode
export type FocusTreeNode = FocusableNode | FocusGroupNode

export type DelegatingLandmark = LandmarkNode & { getDelegatedFocus: GetDelegatedFocus }
export type BindingLandmark = DelegatingLandmark & { shouldBindFocus: true }

/**
 * The whole tree as flat maps by node id, changed in place. Maps and sets keep the order in which
 * ids were first put, and that order decides every tie between two equally good targets.
 */
export interface FocusTree {
  elements: Map<number, FocusTreeNode>
  children: Map<number, Set<number>>
  parents: Map<number, number>
  /** The node put last with an alias owns it. */
  aliases: Map<string, number>
  /** Nodes whose alias a later node has taken, latest last. They get it back when that one goes. */
  shadowedAliases: Map<string, number[]>
  shortcuts: Map<number, Map<ButtonType, Shortcut>>
  /** Per delegating landmark (and the root), the nodes that it may hand focus to. */
  dynasty: Map<number, Set<number>>
  /** Per node, the binding landmarks below it with no other binding landmark between. */
  bindingLandmarkDescendants: Map<number, Set<number>>
  /** Binding landmarks in the order in which focus entered them, the top last. */
  bindingLandmarkStack: number[]
  /** Per grid landmark, the item ids by slot. */
  grids: Map<number, (number | undefined)[]>
  /** The arrow that began the run of moves along the present axis, and where it began. */
  lastDirectionChange?: [arrow: Arrows, id: number]
}
