import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import {
  activeUnpairedParentVantalsWorldsSelector,
  activeVantalsWorldsSelector,
  createNewWorldFacet,
  vantalWorldUploaderFacet,
  worldEditorFacet,
} from '@vanilla/engine'
import { chooseVantalPath } from '../../helper/paths'
import { isEditingWorld } from '../../hooks'
import { useIsSubscriptionsTab } from './useIsSubscriptionsTab'

/** From the subscriptions back to the servers, if a new world can go onto one; else off the screen. */
export function useBack() {
  const { goBack, replace } = useRouterAPI()
  return useFacetCallback(
    (isSubscriptionsTab, creation, subscriptions, servers, editor, uploader) => () => {
      const hasBothLists = subscriptions.length > 0 && servers.length > 0
      if (isSubscriptionsTab && creation.inWorldCreation && hasBothLists) {
        return replace(chooseVantalPath('preview-vantals'))
      }
      // Or the next server that is made would get the world, though nobody asks for it any more.
      creation.inWorldCreation = false
      // The upload has waited for the choice.
      if (isEditingWorld(editor)) uploader.clearUploadWorldToVantalTaskState()
      goBack()
    },
    [goBack, replace],
    [
      useIsSubscriptionsTab(),
      useSharedFacet(createNewWorldFacet),
      useSharedFacet(activeUnpairedParentVantalsWorldsSelector),
      useSharedFacet(activeVantalsWorldsSelector),
      useSharedFacet(worldEditorFacet),
      useSharedFacet(vantalWorldUploaderFacet),
    ],
  )
}
