import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { inboxSharedFacet } from '@vanilla/engine'

/** How many invitations wait in the inbox. */
export const useUnreadInvites = (): Facet<number> =>
  useFacetMap(
    ({ categoryUnreadMessages }) => categoryUnreadMessages.INVITES ?? 0,
    [],
    [useSharedFacet(inboxSharedFacet)],
  )
