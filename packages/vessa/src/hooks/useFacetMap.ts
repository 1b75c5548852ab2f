import type { DependencyList } from 'react'
import { useCallback, useMemo } from 'react'
import { defaultEqualityCheck } from '../core/defaultEqualityCheck'
import type { Selector } from '../core/derivedFacets'
import { mapFacetsCached, mapFacetsLightweight } from '../core/derivedFacets'
import type { EqualityCheck, Facet, FacetList } from '../core/facet'

const createUseDerivedFacet =
  (mapFacets: typeof mapFacetsLightweight) =>
  <const F extends FacetList, M>(
    selector: Selector<F, M>,
    dependencies: DependencyList,
    facets: F,
    equalityCheck: EqualityCheck<M> = defaultEqualityCheck,
  ): Facet<M> => {
    const select = useCallback(selector, dependencies)
    return useMemo(
      () => mapFacets(facets, select, equalityCheck),
      [select, equalityCheck, ...facets],
    )
  }

/**
 * A facet computed from others. It stays the same object until a dependency or a facet changes.
 * Each observer computes for itself: for a value with several observers, or one that is dear to
 * compute, there is `useFacetMemo`.
 */
export const useFacetMap = /* @__PURE__ */ createUseDerivedFacet(mapFacetsLightweight)

/** Like `useFacetMap`, but computed once for all observers. It has a value only while observed. */
export const useFacetMemo = /* @__PURE__ */ createUseDerivedFacet(mapFacetsCached)
