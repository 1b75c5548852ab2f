import { useCallback, useEffect, useRef, useState, type ComponentType, type ReactNode } from 'react'
import { NO_VALUE, useSharedFacet, type Cleanup, type Facet } from '@pallix/vessa'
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
const MAX_WAIT_FOR_NEWS = 1000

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

/**
 * Calls back once the facet has been sent again, but a frame later at the earliest and a second later
 * at the latest. Until the game has gone back, the page would show the failing screen again.
 */
function awaitNews(facet: Facet<unknown>, onNews: () => void): Cleanup {
  let hasNews = false
  let isFrameOver = false
  const proceed = () => {
    if (hasNews && isFrameOver) end()
  }
  const frame = requestAnimationFrame(() => {
    isFrameOver = true
    proceed()
  })
  const unobserve = facet.observe(() => {
    hasNews = true
    proceed()
  })
  // The value that it had already is no news.
  hasNews = false
  const timer = setTimeout(end, MAX_WAIT_FOR_NEWS)

  function stop() {
    cancelAnimationFrame(frame)
    clearTimeout(timer)
    unobserve()
  }
  function end() {
    stop()
    onNews()
  }
  return stop
}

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

  const stopWaiting = useRef<Cleanup>()
  const dismiss = useCallback(() => {
    // Who presses twice, or just before the time is up, goes back once.
    if (stopWaiting.current) return
    const router = routerSharedFacet.get()
    if (router === NO_VALUE) return onDismiss()
    stopWaiting.current = awaitNews(routerSharedFacet, onDismiss)
    router.history.goBack()
  }, [routerSharedFacet, onDismiss])
  useEffect(() => () => stopWaiting.current?.(), [])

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
