/*
 * Sends the request to leave a server and watches the game's membership record for the outcome.
 * Progress and result both come from that record, so they aren't tied to the component that sent
 * the request. An effect turns a result into onSuccess or onError and then clears it in the game.
 */
import {
  sendAgain,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { LeaveVantalResult, vantalsMembershipFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'

export interface LeaveVantalOptions {
  vantalId: Facet<string>
  onSuccess?: () => void
  onError?: () => void
}

/** Ends the player's membership. A result that the game still holds is told at once. */
export function useLeaveVantal({ vantalId, onSuccess, onError }: LeaveVantalOptions) {
  const reportButton = useButtonTelemetry()
  const membership = useSharedFacet(vantalsMembershipFacet)
  const result = useFacetMap(({ leaveVantalResult }) => leaveVantalResult, [], [membership])
  const clear = useFacetCallback(
    (membership) => () => membership.clearLeaveVantal(),
    [],
    [membership],
  )
  useFacetEffect(
    (result) => {
      // Both failures end in onError. Anything else, such as no result yet, returns early, so
      // nothing is cleared that wasn't handled.
      if (result === LeaveVantalResult.Success) onSuccess?.()
      else if (result === LeaveVantalResult.UnknownError) onError?.()
      else if (result === LeaveVantalResult.VantalsAPIUnavailable) onError?.()
      else return
      // Without clearing, the same result would be told again the next time this hook is mounted.
      clear()
    },
    [onSuccess, onError, clear],
    [result],
  )
  return {
    inProgress: useFacetMap(
      ({ leaveVantalProgress }) => leaveVantalProgress === FacetTaskState.RUNNING,
      [],
      [membership],
    ),
    leaveVantal: useFacetCallback(
      (record, vantalId) => () => {
        reportButton({ screen: 'VantalsTabContent', button: 'LeaveVantal', details: { vantalId } })
        // Ids travel as strings on this side, but the game is given a number: '7' becomes 7.
        record.leaveVantal(Number(vantalId))
        // The dialog that waits for the end stands at once, or B would leave the screen without it.
        sendAgain([membership])
      },
      [membership, reportButton],
      [membership, vantalId],
    ),
  }
}
