import { useRouterAPI } from '@pallix/router'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { vantalsMembershipFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { useNotify } from '../../hooks'

/** The screen's name in telemetry. */
export const SCREEN_ANALYTICS_ID = 'JoinVantalsServer'

/** Makes the player a member, says so and leaves. A refusal stays in the game until the next try. */
export function useJoinVantal(inviteCode: Facet<string>, successText: string) {
  const { goBack } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const membership = useSharedFacet(vantalsMembershipFacet)
  const progress = useFacetMap(({ joinVantalProgress }) => joinVantalProgress, [], [membership])
  const error = useFacetMap(({ joinVantalError }) => joinVantalError ?? null, [], [membership])

  const notify = useNotify()
  const join = useFacetCoroutine(
    (membership, inviteCode) =>
      function* () {
        reportButton({ screen: SCREEN_ANALYTICS_ID, button: 'JoinVantalLink' })
        membership.clearJoinVantal()
        membership.joinVantal(inviteCode)
        yield progress
        // The game can be done and still have refused; the first of its reasons has the number 0.
        if ((membership.joinVantalError ?? null) !== null) return
        notify(successText)
        goBack()
      },
    [reportButton, progress, notify, successText, goBack],
    [membership, inviteCode],
  )
  return { join, progress, error }
}
