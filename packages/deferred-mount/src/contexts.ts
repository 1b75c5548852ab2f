import { createContext, useContext } from 'react'
import { createFacetContext, useFacetMap, type Facet } from '@pallix/vessa'

/** Takes the deferred state to set, always false. It may give back a function that ends the turn. */
export type QueueEntry = (isDeferred: boolean) => void | ((onComplete: () => void) => void)

/** Appends an entry to the queue and returns what removes it again. */
export type PushDeferUpdate = (entry: QueueEntry) => () => void

export const DeferredMountConfig = createContext({ forceImmediateMount: false })

/** Absent outside a provider: everything then mounts at once. */
export const pushDeferUpdateContext = createContext<PushDeferUpdate | undefined>(undefined)

export const isDeferringContext = createFacetContext(false)

export const isPausedContext = createContext(false)

export const NotifyMountComplete = createContext(() => {})

/** Whether the provider still has children to mount before they can be shown: for a loading state. */
export const useIsDeferring = () => useContext(isDeferringContext)

/** Whether costly work should wait, for example while a route slides in. */
export const useIsPaused = () => useContext(isPausedContext)

/** Whether there is something to mount, now or after the pause. */
export function useIsMounting(): Facet<boolean> {
  const isPaused = useIsPaused()
  return useFacetMap((isDeferring) => isDeferring || isPaused, [isPaused], [useIsDeferring()])
}

/** What a child of `DeferredMountWithCallback` calls when it has really finished mounting. */
export const useNotifyMountComplete = () => useContext(NotifyMountComplete)
