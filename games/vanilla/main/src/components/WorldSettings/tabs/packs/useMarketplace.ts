import { useNarrationEnabled } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { marketplaceSuggestionsFacet, telemetryFacet } from '@vanilla/engine'
import { useCallback } from 'react'
import { marketPlacePackRouteFromPackId, marketplacePath } from '../../../../helper/paths'
import { LeavingCNWForMarketplaceModal } from '../../modals'

/** Those who listen are asked first: without a word, the store would take the place of the settings. */
function useAskBeforeLeaving() {
  const isNarrationEnabled = useNarrationEnabled()
  const ask = LeavingCNWForMarketplaceModal.useShowModal()
  return useCallback(
    (leave: () => void) => (isNarrationEnabled ? ask({ onAccept: leave }) : leave()),
    [isNarrationEnabled, ask],
  )
}

/** Opens the page that a pack has in the store. */
export function useOnClickPackMoreDetails(telemetryId: string) {
  const { push } = useRouterAPI()
  const askBeforeLeaving = useAskBeforeLeaving()
  return useFacetCallback(
    (telemetry) => (packId: string) =>
      askBeforeLeaving(() => {
        push(marketPlacePackRouteFromPackId(packId))
        telemetry.fireEventButtonPressed(telemetryId, {})
      }),
    [push, askBeforeLeaving, telemetryId],
    [useSharedFacet(telemetryFacet)],
  )
}

/** Opens the store where it has packs. */
export function useGetMorePacks() {
  const { push } = useRouterAPI()
  const askBeforeLeaving = useAskBeforeLeaving()
  return useFacetCallback(
    (telemetry, { getMorePacks }) =>
      () =>
        askBeforeLeaving(() => {
          telemetry.fireEventButtonPressed('Get_More_Packs_Button_PallixUI', {})
          push(marketplacePath(getMorePacks))
        }),
    [push, askBeforeLeaving],
    [useSharedFacet(telemetryFacet), useSharedFacet(marketplaceSuggestionsFacet)],
  )
}
