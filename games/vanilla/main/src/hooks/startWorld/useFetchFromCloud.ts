import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import type { FacetSteps } from '@pallix/vessa/useFacetCoroutine'
import { worldCloudSyncFacet, type LocalWorld, type WorldCloudSyncFacet } from '@vanilla/engine'
import { useCallback } from 'react'
import { useStaying } from '../useStaying'

/**
 * The steps that bring a world onto the device, for flows that go on with it. When they fail, nothing
 * follows: an old copy, or none, would be used instead. Nor does anything where the player has left.
 */
export function useFetchFromCloud() {
  const taskState = useFacetMap(
    ({ syncWorldTaskState }) => syncWorldTaskState,
    [],
    [useSharedFacet(worldCloudSyncFacet)],
  )
  const staying = useStaying()
  return useCallback(
    function* (
      cloud: WorldCloudSyncFacet,
      { id, requiresCloudSync }: Pick<LocalWorld, 'id' | 'requiresCloudSync'>,
    ): FacetSteps {
      if (!requiresCloudSync) return
      cloud.syncWorld(id)
      yield taskState
      cloud.clearSyncWorldTaskState()
      yield staying
    },
    [taskState, staying],
  )
}
