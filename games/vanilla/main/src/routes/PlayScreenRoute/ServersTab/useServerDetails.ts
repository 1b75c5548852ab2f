import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { networkWorldDetailsSharedFacet, type NetworkWorldDetails } from '@vanilla/engine'

/** Reads something of the server that shows. The function looks at nothing else. */
export const useServerDetails = <T>(read: (server: NetworkWorldDetails) => T): Facet<T> =>
  useFacetMap(
    ({ networkDetails }) => read(networkDetails),
    [],
    [useSharedFacet(networkWorldDetailsSharedFacet)],
  )
