import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { networkWorldJoinerFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'

/** Joins a hosted world. A failure stays in the joiner until `JoinVantalsErrorModal` is closed. */
export function useJoinVantalWorld() {
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const taskState = useFacetMap((joiner) => joiner.joinVantalTaskState, [], [joiner])
  return useFacetCoroutine(
    (joiner) =>
      function* (worldId: string) {
        joiner.joinVantalWorld(worldId)
        yield taskState
        joiner.clearJoinVantalTaskState()
      },
    [taskState],
    [joiner],
  )
}

/** The same for a play button. */
export function useJoinVantalWorldCallback(worldId: Facet<string>) {
  const reportButton = useButtonTelemetry()
  const join = useJoinVantalWorld()
  // Every press counts, also one that comes while the game is joining.
  return useFacetCallback(
    (vantalId) => () => {
      reportButton({ screen: 'VantalsTabContent', button: 'PlayVantal', details: { vantalId } })
      void join(vantalId)
    },
    [reportButton, join],
    [worldId],
  )
}
