import type { DependencyList } from 'react'
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import { mapIntoObserve } from '../core/derivedFacets'
import type { Cleanup, FacetList } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import type { FacetEffect } from '../core/multiObserve'

const nothing = () => {}

/** Makes the facet effect for one of the two phases after a render. */
export function createUseFacetEffect(usePhase: typeof useEffect) {
  return <const F extends FacetList>(
    effect: FacetEffect<F>,
    dependencies: DependencyList,
    facets: F,
  ): void => {
    const memoised = useCallback(effect, dependencies)
    const unsubscribe = useRef(nothing)

    // The effect phase may come long after the component has left, and by then a run that was
    // scheduled for the end of the batch would have happened.
    useLayoutEffect(() => () => unsubscribe.current(), [])

    usePhase(() => {
      let cleanup: Cleanup | void
      // An effect is a derivation that never delivers anything.
      const stop = mapIntoObserve(facets, (...values) => {
        cleanup?.()
        cleanup = memoised(...values)
        return NO_VALUE
      })(nothing)
      unsubscribe.current = () => {
        unsubscribe.current = nothing
        stop()
      }
      return () => {
        unsubscribe.current()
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
