import { useIsInterrupted, useRouteIsActive } from '@pallix/router'
import { useFacetMap } from '@pallix/vessa'
import { FacetTaskState, type FacetSteps } from '@pallix/vessa/useFacetCoroutine'
import { useCallback } from 'react'

const { RUNNING, DONE, CANCELLED } = FacetTaskState

/**
 * The step of a flow after something that took long: `yield* staying()`. It goes on where the player is
 * still there, once an announcement that lies on top is closed, and otherwise ends.
 */
export function useStaying(): () => FacetSteps {
  const interruption = useFacetMap(
    (isInterrupted) => (isInterrupted ? RUNNING : DONE),
    [],
    [useIsInterrupted()],
  )
  const presence = useFacetMap(
    (isActive) => (isActive ? DONE : CANCELLED),
    [],
    [useRouteIsActive()],
  )
  return useCallback(
    function* () {
      yield interruption
      // Only now: on the way back the path is the first to change.
      yield presence
    },
    [interruption, presence],
  )
}
