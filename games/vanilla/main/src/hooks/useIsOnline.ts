/*
 * Gives the `isOnline` flag of the device information as its own facet.
 */
import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'

export const useIsOnline = (): Facet<boolean> =>
  useFacetMap(({ isOnline }) => isOnline, [], [useSharedFacet(deviceInformationFacet)])
