import { useRouteIsActive } from '@pallix/router'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { worldPackagesFacet, type WorldPackagesFacet } from '@vanilla/engine'
import { useCallback } from 'react'

/**
 * The step of a flow that asks how large packs are, before the player is offered a download. It tells
 * nothing where the game can't. Nothing shows this wait, and who goes elsewhere meanwhile has given it up.
 */
export function useAskForPackSizes() {
  const taskState = useFacetMap(
    ({ lastConsultedPackSizesTaskState }, isActive) =>
      isActive ? lastConsultedPackSizesTaskState : FacetTaskState.CANCELLED,
    [],
    [useSharedFacet(worldPackagesFacet), useRouteIsActive()],
  )
  return useCallback(
    function* (
      packages: WorldPackagesFacet,
      packIds: readonly string[],
      worldId: string,
    ): Generator<Facet<FacetTaskState>, string, void> {
      packages.getPackSizes(packIds, worldId)
      yield taskState
      if (packages.lastConsultedPackSizesError != null) return ''
      const sizes = packages.lastConsultedPackSizes
      packages.getPackSizesReset()
      return sizes
    },
    [taskState],
  )
}
