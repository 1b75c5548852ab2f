import { useRoutePathname, useRouterAPI, useUninterruptedPathname } from '@pallix/router'
import { useFacetMap } from '@pallix/vessa'
import { FacetTaskState, type FacetSteps } from '@pallix/vessa/useFacetCoroutine'
import { useCallback } from 'react'

const { RUNNING, DONE } = FacetTaskState

/**
 * The step of a flow that goes back to where the player came from: `yield* leadBack()`. While a notice lies
 * on top, the screen can't, so that is answered first.
 */
export function useLeadBack(): () => FacetSteps {
  const { goBack } = useRouterAPI()
  const notice = useFacetMap(
    (pathname, uninterruptedPathname) => (pathname === uninterruptedPathname ? DONE : RUNNING),
    [],
    [useRoutePathname(), useUninterruptedPathname()],
  )
  return useCallback(
    function* () {
      // Without one it is still part of the press, and the next press of B counts as well.
      if (notice.get() === RUNNING) yield notice
      goBack()
    },
    [notice, goBack],
  )
}
