import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { networkWorldDetailsSharedFacet, networkWorldJoinerFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { noop } from 'es-toolkit'
import { useCallback } from 'react'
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
  const taskState = useFacetMap((joiner) => joiner.joinThirdPartyServerTaskState, [], [joiner])
  const thirdParty = useFacetCoroutine(
    (joiner, { networkDetails: { id, name } }) =>
      function* () {
        reportButton({
          screen,
          button: 'PlayThirdPartyServer',
          details: { joinedServerName: name },
        })
        joiner.joinThirdPartyServer(id)
        yield taskState
        joiner.clearJoinThirdPartyServerTaskState()
      },
    [reportButton, taskState],
    [joiner, details],
  )
  const external = useJoinExternalServer(
    useCallback(() => reportButton({ screen, button: 'PlayExternalServer' }), [reportButton]),
  )
  return { thirdParty, external }
}

/** The same for a server that the player has added, from wherever that was. */
export function useJoinExternalServer(onStart = noop) {
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const taskState = useFacetMap((joiner) => joiner.joinExternalServerTaskState, [], [joiner])
  return useFacetCoroutine(
    (joiner, { networkDetails }) =>
      function* (id: string = networkDetails.id) {
        onStart()
        joiner.joinExternalServer(id)
        yield taskState
        joiner.clearJoinExternalServerTaskState()
      },
    [onStart, taskState],
    [joiner, useSharedFacet(networkWorldDetailsSharedFacet)],
  )
}
