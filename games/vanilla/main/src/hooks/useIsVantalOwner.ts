import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalDataFacet } from '@vanilla/engine'

/** Whether the hosted server whose stories show is the player's own. */
export const useIsVantalOwner = (): Facet<boolean> =>
  useFacetMap(
    ({ userZuid, ownerZuid }) => userZuid === ownerZuid,
    [],
    [useSharedFacet(vantalDataFacet)],
  )
