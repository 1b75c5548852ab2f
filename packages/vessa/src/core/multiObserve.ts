import { areAllDefinedValues } from './derivedFacets'
import type { FacetEffect } from './effectRuns'
import { createEffectRuns } from './effectRuns'
import type { Cleanup, FacetList, FacetValues } from './facet'
import { NO_VALUE } from './facet'
import { observeAll } from './observeAll'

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
  const { run, end } = createEffectRuns(effect)

  const unsubscribe = observeAll(facets, (value, index) => {
    values[index] = value
    hasAllValues ||= areAllDefinedValues(values)
    if (hasAllValues) run(...(values as FacetValues<F>))
  })

  return () => {
    unsubscribe()
    end()
  }
}
