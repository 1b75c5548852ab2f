import { useFacetMap, useFacetState, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { worldPackagesFacet, type WorldPackagesFacet } from '@vanilla/engine'
import { useCallback } from 'react'
import { useOnLeave } from './useOnLeave'
import { useStaying } from './useStaying'

/**
 * The step of a flow that asks how large packs are, before the player is offered a download. It tells
 * nothing where the game can't. Nothing shows this wait, and who goes elsewhere meanwhile has given it up.
 */
export function useAskForPackSizes() {
  const [isGivenUp, setIsGivenUp] = useFacetState(false)
  useOnLeave(useCallback(() => setIsGivenUp(true), [setIsGivenUp]))
  const staying = useStaying()
  const taskState = useFacetMap(
    ({ lastConsultedPackSizesTaskState }, isGivenUp) =>
      isGivenUp ? FacetTaskState.CANCELLED : lastConsultedPackSizesTaskState,
    [],
    [useSharedFacet(worldPackagesFacet), isGivenUp],
  )
  return useCallback(
    function* (
      packages: WorldPackagesFacet,
      packIds: readonly string[],
      worldId: string,
    ): Generator<Facet<FacetTaskState>, string, void> {
      setIsGivenUp(false)
      packages.getPackSizes(packIds, worldId)
      yield taskState
      yield* staying()
      if (packages.lastConsultedPackSizesError != null) return ''
      const sizes = packages.lastConsultedPackSizes
      packages.getPackSizesReset()
      return sizes
    },
    [setIsGivenUp, taskState, staying],
  )
}
