import { useRouteIsActive } from '@pallix/router'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { useIsPlayerHere } from './useIsPlayerHere'

/**
 * The step of a flow after something that took long: `yield staying`. It goes on where the player is still
 * there, once a notice that lies on top is closed, and otherwise ends.
 */
export const useStaying = (): Facet<FacetTaskState> =>
  useFacetMap(
    (isActive, isHere) => {
      if (isActive) return FacetTaskState.DONE
      return isHere ? FacetTaskState.RUNNING : FacetTaskState.CANCELLED
    },
    [],
    [useRouteIsActive(), useIsPlayerHere()],
  )
