import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { networkWorldDetailsSharedFacet, type NetworkWorldDetails } from '@vanilla/engine'
import type { DependencyList } from 'react'

/** Reads something of the server that shows. `dependencies` are what else the function looks at. */
export const useServerDetails = <T>(
  read: (server: NetworkWorldDetails) => T,
  dependencies: DependencyList = [],
): Facet<T> =>
  useFacetMap(({ networkDetails }) => read(networkDetails), dependencies, [
    useSharedFacet(networkWorldDetailsSharedFacet),
  ])
