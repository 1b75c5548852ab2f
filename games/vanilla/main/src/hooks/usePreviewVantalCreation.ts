import { useCallback, useRef } from 'react'
import { useRouteIsActive } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { createPreviewVantalFacet, type VantalWorld } from '@vanilla/engine'

/**
 * Makes a preview server from a subscription, once the player has confirmed it. The game keeps the
 * outcome for whoever comes next: `onCreated` hears only of a server that was confirmed here, or a
 * later visit would put a world on it unasked.
 */
export function usePreviewVantalCreation(onCreated: (vantalId: string) => void) {
  const isActive = useRouteIsActive()
  const previewVantal = useSharedFacet(createPreviewVantalFacet)
  const [isAsking, setIsAsking] = useFacetState(false)
  const isConfirmed = useRef(false)

  const ask = useFacetCallback(
    (previewVantal) => (subscription: VantalWorld) => {
      isConfirmed.current = false
      setIsAsking(true)
      previewVantal.createPreviewVantalFromSubscriptionId(String(subscription.id))
    },
    [setIsAsking],
    [previewVantal],
  )
  const confirm = useFacetCallback(
    (previewVantal, isAsking) => (isForWorld: boolean) => {
      // A second click can come before the dialog has gone, and would make another server.
      if (!isAsking) return
      isConfirmed.current = true
      setIsAsking(false)
      previewVantal.activateNewPreviewVantal(isForWorld)
    },
    [setIsAsking],
    [previewVantal, isAsking],
  )
  /** For a creation that the player has confirmed before, and that still goes on. */
  const follow = useCallback(() => void (isConfirmed.current = true), [])
  const giveUp = useFacetCallback(
    (previewVantal) => () => {
      isConfirmed.current = false
      setIsAsking(false)
      previewVantal.reset()
    },
    [setIsAsking],
    [previewVantal],
  )

  useFacetEffect(
    (isActive, previewVantal) => {
      const taskState = previewVantal.createPreviewVantalFromSubscriptionTaskState
      if (!isActive || taskState !== FacetTaskState.DONE) return
      const isOurs = isConfirmed.current
      isConfirmed.current = false
      previewVantal.reset()
      // It still answers: only the task is over.
      if (isOurs) onCreated(previewVantal.getCreatedPreviewVantalId())
    },
    [onCreated],
    [isActive, previewVantal],
  )

  // While another screen lies over this one, that one tells of its creation.
  const taskState = useFacetMap(
    (isActive, { createPreviewVantalFromSubscriptionTaskState }) =>
      isActive ? createPreviewVantalFromSubscriptionTaskState : FacetTaskState.IDLE,
    [],
    [isActive, previewVantal],
  )
  return { isAsking, taskState, ask, confirm, follow, giveUp }
}
