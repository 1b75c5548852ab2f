import { useRouterAPI } from '@pallix/router'
import { useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldCloudSyncFacet, worldStartupFacet, type LocalWorld } from '@vanilla/engine'
import { editWorldPath } from '../../helper/paths'
import { useLeaving } from '../useLeaving'
import { useFetchFromCloud } from './useFetchFromCloud'

/** Opens the editing screen of one of the player's own worlds. */
export function useEditLocalWorldWithPrerequisites(): (world: LocalWorld) => Promise<void> {
  const { push } = useRouterAPI()
  const fetchFromCloud = useFetchFromCloud()
  const leaving = useLeaving()
  return useFacetCoroutine(
    (cloud, startup) =>
      function* (world) {
        const { id } = world
        // The editing screen would open with the error of an earlier start.
        if (startup.startLocalWorldResult != null) startup.clearStartLocalWorldResult()
        yield* fetchFromCloud(cloud, world)
        push(editWorldPath(id))
        yield leaving()
      },
    [push, fetchFromCloud, leaving],
    [useSharedFacet(worldCloudSyncFacet), useSharedFacet(worldStartupFacet)],
  )
}
