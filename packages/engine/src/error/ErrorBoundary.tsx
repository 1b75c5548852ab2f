import { useCallback, useEffect, useState, type ComponentType, type ReactNode } from 'react'
import { NO_VALUE, useSharedFacet } from '@pallix/vessa'
import { trigger } from '../bridge'
import { routerFacet } from '../router/routerFacet'
import { ErrorCatcher } from './ErrorCatcher'

export interface ErrorComponentProps {
  /** Only while developing: players are told nothing of the error. */
  errorMessage?: string
  /** Goes back one step and shows the page again. */
  onDismiss: () => void
}

export interface ErrorBoundaryProps {
  /** Drawn in place of the children after one of them failed. Without it, nothing is caught. */
  errorComponent?: ComponentType<ErrorComponentProps> | null
  /** Milliseconds until the page goes back by itself; infinity for never. */
  dismissTimeout?: number | null
  children?: ReactNode
}

const DEFAULT_DISMISS_TIMEOUT = 40000

/**
 * Keeps a failing screen from tearing down the page: tells the game, waits, and goes back. A
 * developer gets to read the error instead, for as long as it takes.
 */
export function ErrorBoundary({ errorComponent, dismissTimeout, children }: ErrorBoundaryProps) {
  const [failure, setFailure] = useState<{ error: unknown } | null>(null)
  const onError = useCallback((error: unknown) => {
    setFailure({ error })
    trigger('core:exception')
  }, [])
  const onDismiss = useCallback(() => setFailure(null), [])

  if (!errorComponent) return <>{children}</>
  if (!failure) return <ErrorCatcher onError={onError}>{children}</ErrorCatcher>
  const isDeveloping = import.meta.env.DEV
  return (
    <ErrorComponentWrapper
      errorComponent={errorComponent}
      errorMessage={isDeveloping ? messageOf(failure.error) : undefined}
      onError={onError}
      onDismiss={onDismiss}
      dismissTimeout={isDeveloping ? Infinity : (dismissTimeout ?? DEFAULT_DISMISS_TIMEOUT)}
    />
  )
}

const messageOf = (error: unknown) => (error instanceof Error && error.message) || 'Unknown error'

interface ErrorComponentWrapperProps {
  errorComponent: ComponentType<ErrorComponentProps>
  errorMessage?: string
  onError: (error: unknown) => void
  onDismiss: () => void
  dismissTimeout: number
}

function ErrorComponentWrapper({
  errorComponent: ErrorComponent,
  errorMessage,
  onError,
  onDismiss,
  dismissTimeout,
}: ErrorComponentWrapperProps) {
  const routerSharedFacet = useSharedFacet(routerFacet)

  const dismiss = useCallback(() => {
    const router = routerSharedFacet.get()
    if (router !== NO_VALUE) router.history.goBack()
    // By the next frame the switch knows the new location, so the failing screen stays away.
    requestAnimationFrame(onDismiss)
  }, [routerSharedFacet, onDismiss])

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const restart = () => {
      clearTimeout(timer)
      if (dismissTimeout !== Infinity) timer = setTimeout(dismiss, dismissTimeout)
    }
    restart()
    const unobserve = routerSharedFacet.observe(restart)
    return () => {
      unobserve()
      clearTimeout(timer)
    }
  }, [routerSharedFacet, dismiss, dismissTimeout])

  // The catcher of its own leaves out an error component that fails too; the way back stays.
  return (
    <ErrorCatcher onError={onError}>
      <ErrorComponent errorMessage={errorMessage} onDismiss={dismiss} />
    </ErrorCatcher>
  )
}
