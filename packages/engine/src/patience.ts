import { createFacet, mapFacetsLightweight, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/**
 * Milliseconds for which presses wait for news that the game doesn't promise: it can also fail in a
 * dialog of its own, or do nothing. Long enough for a slow game to cover the page.
 */
export const PATIENCE = 5000

const { RUNNING, CANCELLED } = FacetTaskState

/** For a step of a flow whose end the game doesn't promise: after a while the flow gives it up. */
export function withPatience(state: Facet<FacetTaskState>): Facet<FacetTaskState> {
  const atLimit = createFacet({ initialValue: RUNNING })
  setTimeout(() => atLimit.set(CANCELLED), PATIENCE)
  return mapFacetsLightweight([state, atLimit], (state, atLimit) =>
    state === RUNNING ? atLimit : state,
  )
}
