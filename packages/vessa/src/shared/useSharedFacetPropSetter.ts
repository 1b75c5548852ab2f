import type { NoValue } from '../core/facet'
import { useFacetCallback } from '../hooks/useFacetCallback'
import type { SharedFacet } from './driver'
import { useSharedFacet } from './driver'

/**
 * A setter that writes one field of the game's live object. The facet itself changes only when the
 * game sends it again. Before the first value there is nothing to write to, and it does nothing.
 */
export function useSharedFacetPropSetter<T extends object, K extends keyof T>(
  definition: SharedFacet<T>,
  prop: K,
): (newValue: T[K]) => void | NoValue {
  return useFacetCallback(
    (live) => (newValue: T[K]) => {
      live[prop] = newValue
    },
    [prop],
    [useSharedFacet(definition)],
  )
}
