import { useFacetCallback, type Facet } from '@pallix/vessa'
import { useButtonTelemetry } from '@vanilla/ui'
import { useJoin } from './useJoin'

/** What a play button does: joins the hosted world. `JoinVantalsErrorModal` tells of a failure. */
export function useJoinVantalWorldCallback(worldId: Facet<string>) {
  const reportButton = useButtonTelemetry()
  const join = useJoin('vantal')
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
