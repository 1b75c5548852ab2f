import type { ReactNode } from 'react'
import { useCallback, useContext, useLayoutEffect, useRef, useState } from 'react'
import { NotifyMountComplete, pushDeferUpdateContext } from './contexts'

export interface DeferredMountProps {
  children?: ReactNode
}

/** Mounts its children when the provider's queue reaches it, or at once outside a provider. */
export function DeferredMount({ children }: DeferredMountProps) {
  const push = useContext(pushDeferUpdateContext)
  const [isDeferred, setIsDeferred] = useState(push !== undefined)
  // Before the call that mounted this returns: the queue must not take itself for empty.
  useLayoutEffect(() => push?.(setIsDeferred), [push])
  return isDeferred ? null : <>{children}</>
}

/** Like `DeferredMount`, but the queue goes on only when a child says that it has mounted. */
export function DeferredMountWithCallback({ children }: DeferredMountProps) {
  const push = useContext(pushDeferUpdateContext)
  const [isDeferred, setIsDeferred] = useState(push !== undefined)
  const endTurn = useRef<() => void>()
  const hasReported = useRef(false)

  const notifyComplete = useCallback(() => {
    hasReported.current = true
    endTurn.current?.()
  }, [])

  useLayoutEffect(() => {
    const remove = push?.((isStillDeferred) => (onComplete) => {
      // Renders the children at once, and one of them may report before this call returns.
      setIsDeferred(isStillDeferred)
      if (hasReported.current) onComplete()
      else endTurn.current = onComplete
    })
    return () => {
      remove?.()
      // Gone without a word: the others must not wait for ever.
      if (!hasReported.current) endTurn.current?.()
      endTurn.current = undefined
    }
  }, [push])

  return isDeferred ? null : (
    <NotifyMountComplete.Provider value={notifyComplete}>{children}</NotifyMountComplete.Provider>
  )
}

/** Takes the same props as `DeferredMount` and mounts its children at once. */
export function ImmediateMount({ children }: DeferredMountProps) {
  return <>{children}</>
}

/** Whatever is deferred below it mounts at once, though there is a provider. */
export const WithoutDeferring = ({ children }: DeferredMountProps) => (
  <pushDeferUpdateContext.Provider value={undefined}>{children}</pushDeferUpdateContext.Provider>
)
