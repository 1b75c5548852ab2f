import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { worldOperationsFacet } from '@vanilla/engine'
import { useForgetOptions } from '../telemetry'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Deletes the world. The player has been asked by then, and the game does not tell of an end. */
export function useDelete(worldId: string) {
  const { goBack } = useRouterAPI()
  const forgetOptions = useForgetOptions()
  const notify = useNotifyOfWorld()
  return useFacetCallback(
    (operations) => () => {
      operations.deleteWorld(worldId)
      forgetOptions()
      notify('.notificationToasts.deleted')
      goBack()
    },
    [worldId, forgetOptions, notify, goBack],
    [useSharedFacet(worldOperationsFacet)],
  )
}
