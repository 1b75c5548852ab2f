import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { NetworkWorldType, notificationOptionsFacet } from '@vanilla/engine'

/** Where the game notes that the player has agreed to the warning about servers of a kind. */
const noteOf = (type: NetworkWorldType) =>
  type === NetworkWorldType.External
    ? 'doNotShowMultiplayerIpSafetyWarning'
    : 'doNotShowMultiplayerOnlineSafetyWarning'

/** As long as the game hasn't said that the player has agreed, they haven't, and the warning shows. */
export const useHasAgreedToPlay = () =>
  useFacetCallback(
    (options) =>
      (type: NetworkWorldType): boolean =>
        options[noteOf(type)],
    [],
    [useSharedFacet(notificationOptionsFacet)],
    false,
  )

/** Where it can't be noted, the player is asked again next time. */
export const useNoteAgreementToPlay = () =>
  useFacetCallback(
    (options) => (type: NetworkWorldType) => void (options[noteOf(type)] = true),
    [],
    [useSharedFacet(notificationOptionsFacet)],
  )
