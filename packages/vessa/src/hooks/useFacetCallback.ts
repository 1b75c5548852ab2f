import type { DependencyList } from 'react'
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import { areAllDefinedValues } from '../core/derivedFacets'
import type { Cleanup, FacetList, FacetValues, NoValue } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import { keepObserved } from '../core/observeAll'

/**
 * A function that reads the facets when it is called: `(value) => (argument) => result`. While one
 * of them has no value it gives the default result, or `NO_VALUE`.
 */
export function useFacetCallback<
  const F extends FacetList,
  Args extends unknown[],
  Result,
  Default = NoValue,
>(
  callback: (...values: FacetValues<F>) => (...args: Args) => Result,
  dependencies: DependencyList,
  facets: F,
  defaultResult?: Default,
): (...args: Args) => Result | Default {
  // The facets stay observed until the effect phase after the component has left. By then the one
  // that took its place observes them too, and the game is not asked for them anew.
  const observations = useRef<Cleanup[]>([]).current
  useLayoutEffect(() => void observations.push(keepObserved(facets)), [...facets])
  useEffect(() => () => observations.shift()?.(), [...facets])

  const latestFacets = useRef(facets)
  latestFacets.current = facets

  const memoised = useCallback(callback, dependencies)
  return useCallback(
    (...args: Args) => {
      const values: unknown[] = latestFacets.current.map((facet) => facet.get())
      if (areAllDefinedValues(values)) return memoised(...(values as FacetValues<F>))(...args)
      // Without a default, `Default` is `NoValue`.
      return defaultResult === undefined ? (NO_VALUE as Default) : defaultResult
    },
    [memoised, defaultResult],
  )
}
