import {
  useContext,
  useEffect,
  useMemo,
  type MutableRefObject,
  type ReactNode,
  type RefObject,
} from 'react'
import type { FacetProp } from '@pallix/vessa'
import { FocusTreeNodeType } from '@pallix/navigation-focus-tree'
import { PathContext, useParentId } from './contexts/focus'
import { useFocusTreeAPI } from './contexts/focusTreeAPI'
import { useNodeId } from './generateId'
import { useObservedProps } from './useObservedProps'

export interface FocusGroupProps {
  disabled?: FacetProp<boolean | undefined>
  hidden?: FacetProp<boolean | undefined>
  /**
   * An element that contains everything inside, with nothing beyond its edges. In a long list each
   * block of items has such an element, so that a move of focus need not measure all items.
   */
  areaRef?: RefObject<Element>
  /** It is the row of a list: when its focused item goes, another item of the row has the focus. */
  isRow?: boolean
  /** Receives the node's id while rendering, before any effect runs. */
  nodeIdRef?: MutableRefObject<number | undefined>
  children?: ReactNode
}

/** Takes everything inside out of navigation at once. */
export function FocusGroup({
  disabled,
  hidden,
  areaRef,
  isRow,
  nodeIdRef,
  children,
}: FocusGroupProps) {
  const id = useNodeId()
  if (nodeIdRef) nodeIdRef.current = id
  const api = useFocusTreeAPI()
  const path = useContext(PathContext)
  const parentId = useParentId()

  useObservedProps(
    { disabled, hidden },
    (props) =>
      api.current.putNode(
        {
          type: FocusTreeNodeType.FOCUS_GROUP,
          id,
          disabled: props.disabled === true,
          hidden: props.hidden === true,
          areaRef,
          isRow,
        },
        parentId,
      ),
    [id, api, parentId, areaRef, isRow],
  )
  useEffect(() => () => api.current.removeNode(id), [api, id])

  const innerPath = useMemo(() => [...path, id], [path, id])
  return <PathContext.Provider value={innerPath}>{children}</PathContext.Provider>
}
