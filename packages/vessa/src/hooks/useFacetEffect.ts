import type { DependencyList } from 'react'
import { useCallback, useEffect, useLayoutEffect } from 'react'
import { mapIntoObserve } from '../core/derivedFacets'
import type { Cleanup, FacetList } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import type { FacetEffect } from '../core/multiObserve'

/** Makes the facet effect for one of the two phases after a render. */
export function createUseFacetEffect(usePhase: typeof useEffect) {
  return <const F extends FacetList>(
    effect: FacetEffect<F>,
    dependencies: DependencyList,
    facets: F,
  ): void => {
    const memoised = useCallback(effect, dependencies)
    usePhase(() => {
      let cleanup: Cleanup | void
      // An effect is a derivation that never delivers anything.
      const unsubscribe = mapIntoObserve(facets, (...values) => {
        cleanup?.()
        cleanup = memoised(...values)
        return NO_VALUE
      })(() => {})
      return () => {
        unsubscribe()
        cleanup?.()
      }
    }, [memoised, ...facets])
  }
}

/**
 * Runs an effect when the facets have values and on each change of them, once for each batch. What
 * it returns is called before the next run and when the component unmounts.
 */
export const useFacetEffect = createUseFacetEffect(useEffect)

/** Like `useFacetEffect`, but it starts before the view draws. */
export const useFacetLayoutEffect = createUseFacetEffect(useLayoutEffect)
