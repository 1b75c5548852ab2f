import { withPatience } from '@pallix/engine'
import { useRouteIsActive } from '@pallix/router'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { useCallback } from 'react'

/**
 * The last step of a flow that leads to another screen: `yield leaving()`. Until that one has come, the
 * flow still runs, and a second press leads nowhere else.
 */
export function useLeaving(): () => Facet<FacetTaskState> {
  const state = useFacetMap(
    (isActive) => (isActive ? FacetTaskState.RUNNING : FacetTaskState.DONE),
    [],
    [useRouteIsActive()],
  )
  return useCallback(() => withPatience(state), [state])
}
