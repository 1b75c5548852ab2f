import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import type { optInState } from '@vanilla/engine'
import { vantalActionsFacet, vantalDataFacet } from '@vanilla/engine'

/** Whether the hosted server is the player's own. */
export const useIsVantalOwner = (): Facet<boolean> =>
  useFacetMap(
    ({ userZuid, ownerZuid }) => userZuid === ownerZuid,
    [],
    [useSharedFacet(vantalDataFacet)],
  )

/** Notes whether the player wants stories. Owners decide for their server too. It is still to be saved. */
export const useSetOptIn = () =>
  useFacetCallback(
    (actions, isOwner) => (choice: optInState) => {
      actions.setPlayerOptInStatus(choice)
      if (isOwner) actions.setVantalsOptInStatus(choice)
    },
    [],
    [useSharedFacet(vantalActionsFacet), useIsVantalOwner()],
  )
