/*
 * Has the game make the world infinite, as one action: start, wait for the task state, clear it,
 * then notify. While that state is `RUNNING`, `useIsBackLocked` keeps the player from leaving.
 */
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { worldOperationsFacet } from '@vanilla/engine'
import type { Actions } from './useActions'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Takes away the end that old worlds have. */
export function useMakeInfinite(worldId: string, { act }: Actions) {
  const notify = useNotifyOfWorld()
  const taskState = useFacetMap(
    ({ makeWorldInfiniteState }) => makeWorldInfiniteState,
    [],
    [useSharedFacet(worldOperationsFacet)],
  )
  return () =>
    act(function* (_editor, operations) {
      operations.makeWorldInfinite(worldId)
      yield taskState
      operations.clearMakeWorldInfiniteState()
      notify('.notificationToasts.worldConverted')
    })
}
