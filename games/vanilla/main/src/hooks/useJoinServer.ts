import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { networkWorldDetailsSharedFacet, networkWorldJoinerFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { PlayScreenTelemetry } from '../helper/playScreen'

const screen = PlayScreenTelemetry.ServerTab

/**
 * Joins the server whose details are loaded; an external one can be named instead. A failure stays
 * in the joiner until `JoinServerErrorModal` is closed.
 */
export function useJoinServer() {
  const reportButton = useButtonTelemetry()
  const details = useSharedFacet(networkWorldDetailsSharedFacet)
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const thirdPartyState = useFacetMap(
    (joiner) => joiner.joinThirdPartyServerTaskState,
    [],
    [joiner],
  )
  const externalState = useFacetMap((joiner) => joiner.joinExternalServerTaskState, [], [joiner])

  const thirdParty = useFacetCoroutine(
    (joiner, { networkDetails: { id, name } }) =>
      function* () {
        reportButton({
          screen,
          button: 'PlayThirdPartyServer',
          details: { joinedServerName: name },
        })
        joiner.joinThirdPartyServer(id)
        yield thirdPartyState
        joiner.clearJoinThirdPartyServerTaskState()
      },
    [reportButton, thirdPartyState],
    [joiner, details],
  )
  const external = useFacetCoroutine(
    (joiner, { networkDetails }) =>
      function* (id: string = networkDetails.id) {
        reportButton({ screen, button: 'PlayExternalServer' })
        joiner.joinExternalServer(id)
        yield externalState
        joiner.clearJoinExternalServerTaskState()
      },
    [reportButton, externalState],
    [joiner, details],
  )
  return { thirdParty, external }
}
