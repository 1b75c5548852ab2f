import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import type { optInState } from '@vanilla/engine'
import { vantalActionsFacet } from '@vanilla/engine'
import { useIsVantalOwner } from '../../hooks'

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
