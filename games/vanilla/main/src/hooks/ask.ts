import { createFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/**
 * A question to the player as a step of a flow: it goes on once they agree, and ends when they close
 * the question.
 */
export function ask(show: (agree: () => void, close: () => void) => void): Facet<FacetTaskState> {
  const answer = createFacet({ initialValue: FacetTaskState.RUNNING })
  show(
    () => answer.set(FacetTaskState.DONE),
    () => answer.set(FacetTaskState.CANCELLED),
  )
  return answer
}
