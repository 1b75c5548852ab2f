import { useNarrationEnabled } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { marketplaceSuggestionsFacet } from '@vanilla/engine'
import { useReportPress } from '@vanilla/ui'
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
  const reportPress = useReportPress()
  return useCallback(
    (packId: string) =>
      askBeforeLeaving(() => {
        push(marketPlacePackRouteFromPackId(packId))
        reportPress(telemetryId)
      }),
    [push, askBeforeLeaving, reportPress, telemetryId],
  )
}

/** Opens the store where it has packs. */
export function useGetMorePacks() {
  const { push } = useRouterAPI()
  const askBeforeLeaving = useAskBeforeLeaving()
  const reportPress = useReportPress()
  return useFacetCallback(
    ({ getMorePacks }) =>
      () =>
        askBeforeLeaving(() => {
          reportPress('Get_More_Packs_Button_PallixUI')
          push(marketplacePath(getMorePacks))
        }),
    [push, askBeforeLeaving, reportPress],
    [useSharedFacet(marketplaceSuggestionsFacet)],
  )
}
