import { useContext, useEffect, useMemo, type ReactNode } from 'react'
import type { FacetProp } from '@pallix/vessa'
import { FocusTreeNodeType } from '@pallix/navigation-focus-tree'
import { PathContext, useParentId } from './contexts/focus'
import { useFocusTreeAPI } from './contexts/focusTreeAPI'
import { useNodeId } from './generateId'
import { useObservedProps } from './useObservedProps'

export interface FocusGroupProps {
  disabled?: FacetProp<boolean | undefined>
  hidden?: FacetProp<boolean | undefined>
  children?: ReactNode
}

/** Takes everything inside out of navigation at once. */
export function FocusGroup({ disabled, hidden, children }: FocusGroupProps) {
  const id = useNodeId()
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
        },
        parentId,
      ),
    [id, api, parentId],
  )
  useEffect(() => () => api.current.removeNode(id), [api, id])

  const innerPath = useMemo(() => [...path, id], [path, id])
  return <PathContext.Provider value={innerPath}>{children}</PathContext.Provider>
}
