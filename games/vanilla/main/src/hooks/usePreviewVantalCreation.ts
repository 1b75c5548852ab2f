import { useRouteIsActive } from '@pallix/router'
import { useFacetCallback, useFacetMap, useFacetState, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { createPreviewVantalFacet, type VantalWorld } from '@vanilla/engine'

/**
 * Makes a preview server from a subscription, once the player has confirmed it. `onCreated` hears of
 * the new server when the player is at this screen, and only of one that was confirmed here.
 */
export function usePreviewVantalCreation(onCreated: (vantalId: string) => void) {
  const isActive = useRouteIsActive()
  const previewVantal = useSharedFacet(createPreviewVantalFacet)
  const [isAsking, setIsAsking] = useFacetState(false)

  const ask = useFacetCallback(
    (previewVantal) => (subscription: VantalWorld) => {
      // The game may still hold an earlier server as done, and the world would go there.
      previewVantal.reset()
      previewVantal.createPreviewVantalFromSubscriptionId(String(subscription.id))
      setIsAsking(true)
    },
    [setIsAsking],
    [previewVantal],
  )

  const end = useFacetMap(
    (isActive, { createPreviewVantalFromSubscriptionTaskState }) =>
      isActive ? createPreviewVantalFromSubscriptionTaskState : FacetTaskState.RUNNING,
    [],
    [isActive, previewVantal],
  )
  /** `isForWorld` tells the game what comes next. Without it, a creation that goes on is followed. */
  const create = useFacetCoroutine(
    (previewVantal) =>
      function* (isForWorld?: boolean) {
        setIsAsking(false)
        if (isForWorld !== undefined) previewVantal.activateNewPreviewVantal(isForWorld)
        yield end
        previewVantal.reset()
        // It still answers: only the task is over.
        onCreated(previewVantal.getCreatedPreviewVantalId())
      },
    [end, onCreated, setIsAsking],
    [previewVantal],
  )

  const giveUp = useFacetCallback(
    (previewVantal) => () => {
      setIsAsking(false)
      previewVantal.reset()
    },
    [setIsAsking],
    [previewVantal],
  )

  // While another screen lies over this one, that one tells of its creation.
  const taskState = useFacetMap(
    (isActive, { createPreviewVantalFromSubscriptionTaskState }) =>
      isActive ? createPreviewVantalFromSubscriptionTaskState : FacetTaskState.IDLE,
    [],
    [isActive, previewVantal],
  )
  return { isAsking, taskState, ask, create, giveUp }
}
