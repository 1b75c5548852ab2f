import {
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  type ReactNode,
  type RefObject,
} from 'react'
import {
  createOptionalValueEqualityCheck,
  NO_VALUE,
  strictShallowObjectEqualityCheck,
  useFacetEffect,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'
import {
  DelegationOrigin,
  FocusOrigin,
  FocusTreeNodeType,
  type DelegationOptions,
  type FocusIdentity,
  type LandmarkNode,
  type ScrollAlign,
  type ScrollAxis,
} from '@pallix/navigation-focus-tree'
import { PathContext, useParentId, useSetFocusedId } from '../contexts/focus'
import { useFocusTreeAPI } from '../contexts/focusTreeAPI'
import { useDisableFocusBinding, useRefreshFocus } from '../contexts/navigation'
import { useNodeId } from '../generateId'
import { useObservedProps } from '../useObservedProps'
import { getMemoryKey, getLandmarkDelegation } from './delegation'

export interface LandmarkScrollOptions {
  scrollIntoViewAlign?: ScrollAlign
  /** Pixels by which items end higher (or further left) than their alignment says. */
  scrollIntoViewOffset?: number
  scrollIntoViewSpeedFactor?: number
  /** The right stick scrolls the landmark instead of moving focus. */
  shouldScrollWithAnalog?: boolean
}

interface LandmarkOptions {
  /** Nothing in a disabled or hidden landmark takes focus. */
  disabled?: boolean
  hidden?: boolean
  /** Makes it a plain container that neither takes nor hands on focus. */
  focusControlDisabled?: boolean
  alias?: string
  /** The axis along which the landmark's element scrolls, if it does. */
  scrollAxis?: ScrollAxis
  /** Focus moves on when the last item goes: for a part that is not filled again by itself. */
  releasesFocusWhenEmpty?: boolean
  /** Keeps navigation and shortcuts inside, as a dialog does. */
  shouldBindFocus?: boolean
  /** Hands focus to whatever held it last in here. */
  delegateFocusFromMemory?: boolean
  /** Hands focus to the item of that alias. */
  delegateFocusByAlias?: string
  /** Names what the landmark shows now; each key has a memory of its own. */
  landmarkKey?: string
  isGrid?: boolean
  gridContainerWidth?: number
  gridContainerHeight?: number
  gridItemWidth?: number
  gridItemHeight?: number
}

export type LandmarkProps = { [K in keyof LandmarkOptions]: FacetProp<LandmarkOptions[K]> } & {
  scrollOptions?: FacetProp<LandmarkScrollOptions | undefined>
  /** The landmark's element, which the caller places itself, inside or around the children. */
  containerRef: RefObject<Element>
  children?: ReactNode
}

const scrollOptionsCheck = createOptionalValueEqualityCheck<LandmarkScrollOptions>(
  strictShallowObjectEqualityCheck,
)

/**
 * A part of the screen that takes focus as a whole and hands it to an item inside. It can remember
 * the last focused item, and can keep focus inside. It draws nothing itself.
 */
export function Landmark({ containerRef, children, scrollOptions, ...options }: LandmarkProps) {
  const id = useNodeId()
  const api = useFocusTreeAPI()
  const path = useContext(PathContext)
  const parentId = useParentId()
  const isBindingDisabled = useDisableFocusBinding()
  const scroll = useFacetWrap(scrollOptions, scrollOptionsCheck)
  const latestNode = useRef<LandmarkNode>()

  const putNode = useCallback(
    (node: LandmarkNode) => {
      latestNode.current = node
      api.current.putNode(node, parentId)
    },
    [api, parentId],
  )

  const getDelegatedFocus = useCallback(
    (options: DelegationOptions) =>
      latestNode.current &&
      getLandmarkDelegation(api.current, latestNode.current, containerRef.current, options),
    [api, containerRef],
  )

  const rememberFocused = useCallback((focused: FocusIdentity, origin: FocusOrigin) => {
    const node = latestNode.current
    // Focus that a tree change placed is no choice of the player's: it would overwrite the memory
    // while a screen is being built or taken down.
    if (!node?.delegationMemoryStack || origin === FocusOrigin.FocusTreeMutation) return
    const key = getMemoryKey(node)
    const others = (node.delegationMemoryStack.get(key) ?? []).filter((entry) => entry !== focused)
    node.delegationMemoryStack.set(key, [focused, ...others])
  }, [])

  useObservedProps(
    {
      disabled: options.disabled,
      hidden: options.hidden,
      focusControlDisabled: options.focusControlDisabled,
      alias: options.alias,
      scrollAxis: options.scrollAxis,
      scroll,
      releasesFocusWhenEmpty: options.releasesFocusWhenEmpty,
      shouldBindFocus: options.shouldBindFocus,
      delegateFocusFromMemory: options.delegateFocusFromMemory,
      delegateFocusByAlias: options.delegateFocusByAlias,
      landmarkKey: options.landmarkKey,
      isGrid: options.isGrid,
      gridContainerWidth: options.gridContainerWidth,
      gridContainerHeight: options.gridContainerHeight,
      gridItemWidth: options.gridItemWidth,
      gridItemHeight: options.gridItemHeight,
    },
    (props) =>
      putNode({
        type: FocusTreeNodeType.LANDMARK,
        id,
        ref: containerRef.current,
        alias: props.alias,
        disabled: props.disabled === true,
        hidden: props.hidden === true,
        focusControlDisabled: props.focusControlDisabled === true,
        scrollAxis: props.scrollAxis,
        scrollIntoViewAlign: props.scroll?.scrollIntoViewAlign,
        scrollIntoViewOffset: props.scroll?.scrollIntoViewOffset,
        scrollIntoViewSpeedFactor: props.scroll?.scrollIntoViewSpeedFactor,
        shouldScrollWithAnalog: props.scroll?.shouldScrollWithAnalog,
        isGrid: props.isGrid === true,
        gridContainerWidth: props.gridContainerWidth ?? 0,
        gridContainerHeight: props.gridContainerHeight ?? 0,
        gridItemWidth: props.gridItemWidth ?? 0,
        gridItemHeight: props.gridItemHeight ?? 0,
        releasesFocusWhenEmpty: props.releasesFocusWhenEmpty === true,
        ...(props.shouldBindFocus === true && !isBindingDisabled && { shouldBindFocus: true }),
        delegateFocusByAlias: props.delegateFocusByAlias,
        landmarkKey: props.landmarkKey,
        delegationMemoryStack:
          props.delegateFocusFromMemory === true
            ? (latestNode.current?.delegationMemoryStack ?? new Map())
            : undefined,
        getDelegatedFocus,
        onFocusableOfDynastyFocused: rememberFocused,
      }),
    [id, putNode, containerRef, getDelegatedFocus, isBindingDisabled],
  )

  useEffect(() => {
    // While the landmark renders, its element does not exist yet, or is still the owner's last
    // element. Without the right element, nothing in here can take focus.
    const node = latestNode.current
    const ref = containerRef.current
    if (node && ref && node.ref !== ref) putNode({ ...node, ref })
  })

  useEffect(() => () => api.current.removeNode(id), [api, id])

  useRefresh(latestNode, getDelegatedFocus)

  const innerPath = useMemo(() => [...path, id], [path, id])
  return <PathContext.Provider value={innerPath}>{children}</PathContext.Provider>
}

/** Hands on focus again whenever the page asks for it. */
function useRefresh(
  latestNode: RefObject<LandmarkNode | undefined>,
  getDelegatedFocus: NonNullable<LandmarkNode['getDelegatedFocus']>,
) {
  const setFocusedId = useSetFocusedId()
  useFacetEffect(
    (request) => {
      const node = latestNode.current
      if (request === undefined || request === null || !node || node.hidden || node.disabled) return
      const suggestion = getDelegatedFocus({ delegationOrigin: DelegationOrigin.Mutation })
      if (suggestion && suggestion !== NO_VALUE) setFocusedId(suggestion.id)
    },
    [latestNode, getDelegatedFocus, setFocusedId],
    [useRefreshFocus()],
  )
}

interface LandmarkMaybeProps extends Pick<LandmarkProps, 'containerRef' | 'children'> {
  condition: boolean
}

/** A landmark around the children while the condition holds, else the children alone. */
export function LandmarkMaybe({ condition, containerRef, children }: LandmarkMaybeProps) {
  return condition ? <Landmark containerRef={containerRef}>{children}</Landmark> : <>{children}</>
}
