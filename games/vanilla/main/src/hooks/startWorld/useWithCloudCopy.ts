import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldCloudSyncFacet, type LocalWorld } from '@vanilla/engine'

/**
 * Goes on with a world once it is on the device. One that is stored in the cloud is fetched first, and
 * when that fails, nothing follows: an old copy, or none, would be used instead.
 */
export function useWithCloudCopy() {
  const cloud = useSharedFacet(worldCloudSyncFacet)
  const syncTaskState = useFacetMap(({ syncWorldTaskState }) => syncWorldTaskState, [], [cloud])
  return useFacetCoroutine(
    (cloud) =>
      function* (
        { id, requiresCloudSync }: Pick<LocalWorld, 'id' | 'requiresCloudSync'>,
        goOn: (worldId: string) => void,
      ) {
        if (requiresCloudSync) {
          cloud.syncWorld(id)
          yield syncTaskState
          cloud.clearSyncWorldTaskState()
        }
        goOn(id)
      },
    [],
    [cloud],
  )
}
