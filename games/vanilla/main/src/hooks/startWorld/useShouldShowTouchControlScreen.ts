import { InputMethod, Platform } from '@pallix/device-information'
import { deviceInformationFacet, inputFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { optionsFacet } from '@vanilla/engine'

/** True while the player is to choose their touch controls before a world starts. */
export function useShouldShowTouchControlScreen(): Facet<boolean> {
  return useFacetMap(
    ({ currentInputType }, { showTouchControlSelectionScreen }, { platform }) =>
      currentInputType === InputMethod.TOUCH &&
      showTouchControlSelectionScreen &&
      // Held in the hands, this console uses touch for its hot bar only.
      platform !== Platform.NX_HANDHELD,
    [],
    [
      useSharedFacet(inputFacet),
      useSharedFacet(optionsFacet),
      useSharedFacet(deviceInformationFacet),
    ],
  )
}
