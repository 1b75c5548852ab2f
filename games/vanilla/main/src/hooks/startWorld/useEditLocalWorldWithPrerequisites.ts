import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { worldStartupFacet, type LocalWorld } from '@vanilla/engine'
import { editWorldPath } from '../../helper/paths'
import { useWithCloudCopy } from './useWithCloudCopy'

/** Opens the editing screen of one of the player's own worlds. */
export function useEditLocalWorldWithPrerequisites(): (world: LocalWorld) => void {
  const { push } = useRouterAPI()
  const withCloudCopy = useWithCloudCopy()
  return useFacetCallback(
    (startup) => (world: LocalWorld) => {
      // The editing screen would open with the error of an earlier start.
      if (startup.startLocalWorldResult != null) startup.clearStartLocalWorldResult()
      void withCloudCopy(world, (worldId) => push(editWorldPath(worldId)))
    },
    [push, withCloudCopy],
    [useSharedFacet(worldStartupFacet)],
  )
}
