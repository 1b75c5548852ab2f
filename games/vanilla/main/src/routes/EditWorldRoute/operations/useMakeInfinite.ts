import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldOperationsFacet } from '@vanilla/engine'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Takes away the end that old worlds have. */
export function useMakeInfinite(worldId: string) {
  const notify = useNotifyOfWorld()
  const operations = useSharedFacet(worldOperationsFacet)
  const taskState = useFacetMap(
    ({ makeWorldInfiniteState }) => makeWorldInfiniteState,
    [],
    [operations],
  )
  return useFacetCoroutine(
    (operations) =>
      function* () {
        operations.makeWorldInfinite(worldId)
        yield taskState
        operations.clearMakeWorldInfiniteState()
        notify('.notificationToasts.worldConverted')
      },
    [],
    [operations],
  )
}
