import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { NetworkWorldType, notificationOptionsFacet } from '@vanilla/engine'

/**
 * Whether the player has agreed to the warning about playing on servers of a kind. As long as the game
 * hasn't said so, they haven't, and the warning shows.
 */
export const useHasAgreedToPlay = () =>
  useFacetCallback(
    (options) =>
      (type: NetworkWorldType): boolean =>
        type === NetworkWorldType.External
          ? options.doNotShowMultiplayerIpSafetyWarning
          : options.doNotShowMultiplayerOnlineSafetyWarning,
    [],
    [useSharedFacet(notificationOptionsFacet)],
    false,
  )
