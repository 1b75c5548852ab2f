import { areAllDefinedValues } from './derivedFacets'
import type { Cleanup, FacetList, FacetValues } from './facet'
import { NO_VALUE } from './facet'
import { observeAll } from './observeAll'

export type FacetEffect<F extends FacetList> = (...values: FacetValues<F>) => Cleanup | void

/**
 * Runs an effect on every change of any of the facets, once all of them have values. Nothing waits
 * for the end of a batch: it is for work that must be done inside the change itself.
 */
export function multiObserve<const F extends FacetList>(
  effect: FacetEffect<F>,
  facets: F,
): Cleanup {
  const values: unknown[] = facets.map(() => NO_VALUE)
  let hasAllValues = false
  let cleanup: Cleanup | void

  const unsubscribe = observeAll(facets, (value, index) => {
    values[index] = value
    hasAllValues ||= areAllDefinedValues(values)
    if (!hasAllValues) return
    cleanup?.()
    cleanup = effect(...(values as FacetValues<F>))
  })

  return () => {
    unsubscribe()
    cleanup?.()
  }
}
