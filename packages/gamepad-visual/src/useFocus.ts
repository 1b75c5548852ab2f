import {
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  type MutableRefObject,
  type RefObject,
} from 'react'
import {
  useFacetEffect,
  useFacetState,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  ButtonType,
  DATA_FOCUSABLE_ID,
  FocusOrigin,
  FocusTreeNodeType,
  type ItemNode,
  type ScrollAlign,
} from '@pallix/navigation-focus-tree'
import { useParentId, useSetFocusedId } from './contexts/focus'
import { useFocusTreeAPI } from './contexts/focusTreeAPI'
import { useNodeId } from './generateId'

export interface FocusOptions extends Pick<
  ItemNode,
  'onUp' | 'onDown' | 'onLeft' | 'onRight' | 'focusGridIndex' | 'disableScrollIntoView'
> {
  alias?: string
  disabled?: boolean
  hidden?: boolean
  /** What the legend bar shows for A while the item holds focus. */
  inputLegend?: string
  onFocusChanged?: (isFocused: boolean) => void
  scrollIntoViewSpeedFactor?: number
  scrollIntoViewAlign?: ScrollAlign
  scrollIntoViewOffset?: number
  /** Taken from older screens; first focus comes from the landmarks. */
  autofocus?: boolean
  index?: number
}

export interface Focus {
  isFocused: Facet<boolean>
  /** Asks for focus, with the reason. */
  onFocus: (origin?: FocusOrigin) => void
}

/** Makes an element a stop of navigation that A presses. */
export function useFocus(
  options: FacetProp<FocusOptions>,
  /** What A does. */
  onClick: (() => void) | undefined,
  ref: RefObject<Element>,
  /** Receives the node's id while rendering, before any effect runs. */
  nodeIdRef?: MutableRefObject<number | undefined>,
): Focus {
  const id = useNodeId()
  if (nodeIdRef) nodeIdRef.current = id
  const api = useFocusTreeAPI()
  const parentId = useParentId()
  const setFocusedId = useSetFocusedId()
  const [isFocused, setIsFocused] = useFacetState(false)

  // Read at the press, so that a new handler does not put the node again.
  const latestOnClick = useRef(onClick)
  latestOnClick.current = onClick
  const isClickable = onClick !== undefined

  useFacetEffect(
    (options) => {
      const changeFocus = (isFocused: boolean) => {
        options.onFocusChanged?.(isFocused)
        // The callback may have moved the focus on.
        setIsFocused(api.current.isFocused(id))
      }
      const item: ItemNode = {
        type: FocusTreeNodeType.ITEM,
        id,
        ref: ref.current,
        alias: options.alias,
        disabled: options.disabled ?? false,
        hidden: options.hidden ?? false,
        scrollSpeedFactor: options.scrollIntoViewSpeedFactor,
        scrollAlign: options.scrollIntoViewAlign,
        scrollOffset: options.scrollIntoViewOffset,
        disableScrollIntoView: options.disableScrollIntoView,
        focusGridIndex: options.focusGridIndex,
        onUp: options.onUp,
        onDown: options.onDown,
        onLeft: options.onLeft,
        onRight: options.onRight,
        onFocus: () => changeFocus(true),
        onBlur: () => changeFocus(false),
      }
      api.current.putNode(item, parentId)
      api.current.putShortcut(id, ButtonType.A, {
        callback: isClickable ? () => latestOnClick.current?.() : undefined,
        inputLegend: options.inputLegend,
      })
      setIsFocused(api.current.isFocused(id))
    },
    [id, api, parentId, ref, isClickable, setIsFocused],
    [useFacetWrap(options)],
  )
  useEffect(() => () => api.current.removeNode(id), [api, id])

  const onFocus = useCallback(
    (origin = FocusOrigin.Unknown) => {
      setFocusedId(id, false, origin)
    },
    [id, setFocusedId],
  )

  useLayoutEffect(() => {
    const element = ref.current
    // When a text field inside the item takes the browser's focus, the item takes the page's. A
    // field in an inner item belongs to that item.
    const follow = (event: Event) => {
      const { target } = event
      if (target instanceof Element && target.closest(`[${DATA_FOCUSABLE_ID}]`) === element) {
        setFocusedId(id)
      }
    }
    element?.addEventListener('focusin', follow)
    return () => element?.removeEventListener('focusin', follow)
  }, [id, ref, setFocusedId])

  return useMemo(() => ({ isFocused, onFocus }), [isFocused, onFocus])
}
