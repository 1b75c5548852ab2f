import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { createNewWorldFacet, type CreateNewWorldFacet } from '@vanilla/engine'

/**
 * Something of the world that the player is making, as `useEditor` has it of a stored one. The function
 * has to do the same at every call: it is remembered.
 */
export const useCreation = <T>(select: (creation: CreateNewWorldFacet) => T): Facet<T> =>
  useFacetMap(select, [], [useSharedFacet(createNewWorldFacet)])
