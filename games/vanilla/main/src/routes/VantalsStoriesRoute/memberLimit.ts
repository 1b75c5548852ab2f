import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalStoriesPlayersFacet } from '@vanilla/engine'

/** No list of members is longer, however many a hosted server has. */
export const MAX_RENDERED_MEMBERS = 300

export const useHasTooManyMembers = (limit = MAX_RENDERED_MEMBERS): Facet<boolean> =>
  useFacetMap(
    ({ players }) => players.length > limit,
    [limit],
    [useSharedFacet(vantalStoriesPlayersFacet)],
  )
