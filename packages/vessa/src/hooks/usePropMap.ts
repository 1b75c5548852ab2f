import type { DependencyList } from 'react'
import { useCallback, useMemo } from 'react'
import { defaultEqualityCheck } from '../core/defaultEqualityCheck'
import { mapFacetsLightweight } from '../core/derivedFacets'
import type { Facet, FacetProp } from '../core/facet'
import { isFacet } from '../core/facet'

type PlainValue<T> = T extends Facet<infer V> ? V : T
type PlainValues<P extends readonly unknown[]> = { -readonly [K in keyof P]: PlainValue<P[K]> }

/**
 * What a function makes of props that may be values or facets: a plain value while all of them are
 * plain, otherwise a facet. Most controls of a long list are given plain props only, and then mount
 * without a single subscription.
 */
export function usePropMap<const P extends readonly unknown[], M>(
  map: (...values: PlainValues<P>) => M,
  dependencies: DependencyList,
  props: P,
): FacetProp<M> {
  const memoised = useCallback(map, dependencies)
  return useMemo(() => {
    const call = (values: readonly unknown[]) => memoised(...(values as PlainValues<P>))
    const facets = props.filter((prop): prop is Facet<unknown> => isFacet(prop))
    if (facets.length === 0) return call(props)
    const fill = (...values: unknown[]) => {
      let next = 0
      return call(props.map((prop) => (isFacet(prop) ? values[next++] : prop)))
    }
    return mapFacetsLightweight(facets, fill, defaultEqualityCheck)
  }, [memoised, ...props])
}
