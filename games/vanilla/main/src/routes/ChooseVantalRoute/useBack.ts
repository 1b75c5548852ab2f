import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  activeUnpairedParentVantalsWorldsSelector,
  activeVantalsWorldsSelector,
  createNewWorldFacet,
  vantalWorldUploaderFacet,
} from '@vanilla/engine'
import { chooseVantalPath } from '../../helper/paths'
import { useIsEditingWorld } from '../../hooks'
import { useIsSubscriptionsTab } from './useIsSubscriptionsTab'

/**
 * From the subscriptions back to the servers, if a new world can still go onto one; else off the screen,
 * also where the world that has been placed never opens.
 */
export function useBack(isPlaced: Facet<boolean>) {
  const { goBack, replace } = useRouterAPI()
  return useFacetCallback(
    (isPlaced, isSubscriptionsTab, creation, subscriptions, servers, isEditing, uploader) => () => {
      const hasBothLists = subscriptions.length > 0 && servers.length > 0
      if (!isPlaced && isSubscriptionsTab && creation.inWorldCreation && hasBothLists) {
        return replace(chooseVantalPath('preview-vantals'))
      }
      // Or the next server that is made would get the world, though nobody asks for it any more.
      creation.inWorldCreation = false
      // The upload has waited for the choice.
      if (isEditing) uploader.clearUploadWorldToVantalTaskState()
      goBack()
    },
    [goBack, replace],
    [
      isPlaced,
      useIsSubscriptionsTab(),
      useSharedFacet(createNewWorldFacet),
      useSharedFacet(activeUnpairedParentVantalsWorldsSelector),
      useSharedFacet(activeVantalsWorldsSelector),
      useIsEditingWorld(),
      useSharedFacet(vantalWorldUploaderFacet),
    ],
  )
}
