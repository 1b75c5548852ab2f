import type { ReactNode } from 'react'
import { useContext, useEffect, useState } from 'react'
import { useFacetState } from '@pallix/vessa'
import { DeferredMountConfig, isDeferringContext, pushDeferUpdateContext } from './contexts'
import { createMountQueue } from './createMountQueue'

/** Milliseconds for each frame, which leaves about 60 frames a second. */
export const DEFAULT_FRAME_TIME_BUDGET = 16

export interface DeferredMountProviderProps {
  children?: ReactNode
  /** Milliseconds that mounting may take in one frame. */
  frameTimeBudget?: number
  /** How many children are enough to be shown while the others still mount. Without it, all are. */
  enough?: number
}

/** Spreads the mounting of the `DeferredMount` children below it over several frames. */
export function DeferredMountProvider(props: DeferredMountProviderProps) {
  const { forceImmediateMount } = useContext(DeferredMountConfig)
  return forceImmediateMount ? <>{props.children}</> : <InnerDeferredMountProvider {...props} />
}

export function InnerDeferredMountProvider({
  children,
  frameTimeBudget = DEFAULT_FRAME_TIME_BUDGET,
  enough,
}: DeferredMountProviderProps) {
  const [isDeferring, setIsDeferring] = useFacetState(true)
  const [queue] = useState(() =>
    createMountQueue(frameTimeBudget, () => setIsDeferring(false), enough),
  )
  queue.frameTimeBudget = frameTimeBudget
  useEffect(() => queue.stop, [queue])

  return (
    <isDeferringContext.Provider value={isDeferring}>
      <pushDeferUpdateContext.Provider value={queue.push}>
        {children}
      </pushDeferUpdateContext.Provider>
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
