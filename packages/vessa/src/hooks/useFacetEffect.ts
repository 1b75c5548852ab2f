import type { DependencyList } from 'react'
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import { noop } from 'es-toolkit'
import { mapIntoObserve } from '../core/derivedFacets'
import type { FacetEffect } from '../core/effectRuns'
import { createEffectRuns } from '../core/effectRuns'
import type { FacetList } from '../core/facet'
import { NO_VALUE } from '../core/facet'

/** Makes the facet effect for one of the two phases after a render. */
export function createUseFacetEffect(usePhase: typeof useEffect) {
  return <const F extends FacetList>(
    effect: FacetEffect<F>,
    dependencies: DependencyList,
    facets: F,
  ): void => {
    const memoised = useCallback(effect, dependencies)

    // The effect phase may come long after the component has left. Until then the facets stay
    // supplied for whoever took its place, but nothing runs for them any more.
    const hasLeft = useRef(false)
    useLayoutEffect(() => () => void (hasLeft.current = true), [])

    usePhase(() => {
      const { run, end } = createEffectRuns<F>((...values) =>
        hasLeft.current ? undefined : memoised(...values),
      )
      // An effect is a derivation that never delivers anything.
      const stop = mapIntoObserve(facets, (...values) => {
        run(...values)
        return NO_VALUE
      })(noop)
      return () => {
        stop()
        end()
      }
    }, [memoised, ...facets])
  }
}

/**
 * Runs an effect when the facets have values and on each change of them, once for each batch. What
 * it returns is called before the next run and after the component has left.
 */
export const useFacetEffect = createUseFacetEffect(useEffect)

/** Like `useFacetEffect`, but it starts before the view draws. */
export const useFacetLayoutEffect = createUseFacetEffect(useLayoutEffect)
