import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { worldPackagesFacet, type WorldPackagesFacet } from '@vanilla/engine'
import { useCallback } from 'react'
import { useIsPlayerHere } from './useIsPlayerHere'
import { useStaying } from './useStaying'

/**
 * The step of a flow that asks how large packs are, before the player is offered a download. It tells
 * nothing where the game can't. Nothing shows this wait, and who goes elsewhere meanwhile has given it up.
 */
export function useAskForPackSizes() {
  const staying = useStaying()
  const taskState = useFacetMap(
    ({ lastConsultedPackSizesTaskState }, isHere) =>
      isHere ? lastConsultedPackSizesTaskState : FacetTaskState.CANCELLED,
    [],
    [useSharedFacet(worldPackagesFacet), useIsPlayerHere()],
  )
  return useCallback(
    function* (
      packages: WorldPackagesFacet,
      packIds: readonly string[],
      worldId: string,
    ): Generator<Facet<FacetTaskState>, string, void> {
      packages.getPackSizes(packIds, worldId)
      yield taskState
      yield staying
      if (packages.lastConsultedPackSizesError != null) return ''
      const sizes = packages.lastConsultedPackSizes
      packages.getPackSizesReset()
      return sizes
    },
    [taskState, staying],
  )
}
