/*
 * Turns a press on a server's play button into a join, and reports that press to telemetry. The id
 * comes from the loaded details and goes to the flow of `useJoin`, which runs the report as its
 * `onStart`, just before it asks the game to join. A press that is dropped because the same id is
 * still being joined is therefore not reported either.
 */
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { networkWorldDetailsSharedFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { PlayScreenTelemetry } from '../helper/playScreen'
import { useJoin } from './useJoin'

const screen = PlayScreenTelemetry.ServerTab

/**
 * Joins the server whose details are loaded; an external one can be named instead. A failure stays
 * in the joiner until `JoinServerErrorModal` is closed.
 */
export function useJoinServer() {
  const reportButton = useButtonTelemetry()
  const details = useSharedFacet(networkWorldDetailsSharedFacet)
  const joinThirdParty = useJoin('thirdParty')
  const joinExternal = useJoin('external')
  // Without an argument `external` takes the id of the loaded details; `external('a')` joins 'a'
  // whatever they hold.
  return {
    thirdParty: useFacetCallback(
      ({ networkDetails: { id, name } }) =>
        () =>
          void joinThirdParty(id, () =>
            reportButton({
              screen,
              button: 'PlayThirdPartyServer',
              details: { joinedServerName: name },
            }),
          ),
      [joinThirdParty, reportButton],
      [details],
    ),
    external: useFacetCallback(
      ({ networkDetails }) =>
        (id: string = networkDetails.id) =>
          void joinExternal(id, () => reportButton({ screen, button: 'PlayExternalServer' })),
      [joinExternal, reportButton],
      [details],
    ),
  }
}
