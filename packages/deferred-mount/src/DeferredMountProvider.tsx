import type { ReactNode } from 'react'
import { useCallback, useContext, useRef } from 'react'
import { useFacetEffect, useFacetState } from '@pallix/vessa'
import type { PushDeferUpdate, QueueEntry } from './contexts'
import { DeferredMountConfig, isDeferringContext, pushDeferUpdateContext } from './contexts'

/** Milliseconds for each frame, which leaves about 60 frames a second. */
export const DEFAULT_FRAME_TIME_BUDGET = 16

const NO_FRAME = -1

export interface DeferredMountProviderProps {
  children?: ReactNode
  /** Milliseconds that mounting may take in one frame. */
  frameTimeBudget?: number
}

/** Spreads the mounting of the `DeferredMount` children below it over several frames. */
export function DeferredMountProvider(props: DeferredMountProviderProps) {
  const { forceImmediateMount } = useContext(DeferredMountConfig)
  return forceImmediateMount ? <>{props.children}</> : <InnerDeferredMountProvider {...props} />
}

export function InnerDeferredMountProvider({
  children,
  frameTimeBudget = DEFAULT_FRAME_TIME_BUDGET,
}: DeferredMountProviderProps) {
  const [isDeferring, setIsDeferring] = useFacetState(true)
  const [requestingToRun, setRequestingToRun] = useFacetState(false)
  const queue = useRef<QueueEntry[]>([]).current
  // An entry with a callback is still mounting, and the others wait for it.
  const isWaiting = useRef(false)

  const push = useCallback<PushDeferUpdate>(
    (entry) => {
      setRequestingToRun(true)
      queue.push(entry)
      return () => {
        const index = queue.indexOf(entry)
        if (index !== -1) queue.splice(index, 1)
      }
    },
    [queue, setRequestingToRun],
  )

  useFacetEffect(
    (isRequested) => {
      const isIdle = () => queue.length === 0 && !isWaiting.current
      if (!isRequested && isIdle()) return

      const work = (frameStart: number) => {
        // Asked for before any entry runs: if the queue is empty at the end, the clean-up below
        // cancels it again.
        frame = isIdle() ? NO_FRAME : requestAnimationFrame(work)

        let lastCost = 0
        let now = frameStart
        while (
          queue.length > 0 &&
          !isWaiting.current &&
          // Assumes that the next entry costs as much as the last one.
          now - frameStart + lastCost < frameTimeBudget
        ) {
          const start = now
          // The children are rendered and committed within this call, so its time is their cost.
          const waitForCompletion = queue.shift()!(false)
          now = performance.now()
          lastCost = now - start

          if (waitForCompletion) {
            isWaiting.current = true
            waitForCompletion(() => {
              isWaiting.current = false
              if (frame === NO_FRAME) frame = requestAnimationFrame(work)
            })
          }
        }

        if (isIdle()) {
          setIsDeferring(false)
          setRequestingToRun(false)
        }
      }

      let frame = requestAnimationFrame(work)
      return () => cancelAnimationFrame(frame)
    },
    [frameTimeBudget, queue, setIsDeferring, setRequestingToRun],
    [requestingToRun],
  )

  return (
    <isDeferringContext.Provider value={isDeferring}>
      <pushDeferUpdateContext.Provider value={push}>{children}</pushDeferUpdateContext.Provider>
    </isDeferringContext.Provider>
  )
}

export interface DeferredMountConfigProviderProps {
  config: {
    /** Providers below install no queue of their own. */
    forceImmediateMount: boolean
  }
  children?: ReactNode
}

export function DeferredMountConfigProvider({
  config,
  children,
}: DeferredMountConfigProviderProps) {
  return <DeferredMountConfig.Provider value={config}>{children}</DeferredMountConfig.Provider>
}
