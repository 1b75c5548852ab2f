import { useRouteIsActive } from '@pallix/router'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/**
 * The last step of a flow that leads to another screen. Until that one has come, the flow still runs, and
 * a second press leads nowhere else.
 */
export const useLeaving = (): Facet<FacetTaskState> =>
  useFacetMap(
    (isActive) => (isActive ? FacetTaskState.RUNNING : FacetTaskState.DONE),
    [],
    [useRouteIsActive()],
  )
