import { useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { DEFAULT_PRESS_DURATION } from '../InteractivePrimitive'

export type TransitionStatus = 'unmounted' | 'exited' | 'entering' | 'entered' | 'exiting'

/** Milliseconds added to a phase, so that no script runs while its style transition ends. */
export const EXTRA_SMOOTHNESS_TIMEOUT = 100

export interface TransitionPrimitiveProps {
  visible: boolean
  /** Keeps the content rendered, as "exited", while it is hidden. */
  alwaysMounted?: boolean
  /** A direction for the content's use; it counts from the next showing or hiding. */
  inverse?: boolean
  /** Lets content that is visible from the start enter too. */
  appear?: boolean
  /** Removes the content once it has left. */
  unmountOnExit?: boolean
  /** Milliseconds that the transition takes in the style sheet. */
  timeout: number
  children: (status: TransitionStatus, inverse: boolean) => ReactNode
}

interface Phase {
  status: TransitionStatus
  inverse: boolean
  since: number
}

/** Tells its content in which phase of showing or hiding it is, so that classes can animate it. */
export function TransitionPrimitive({
  visible,
  alwaysMounted = false,
  inverse = false,
  appear = false,
  unmountOnExit: isUnmountedOnExit = false,
  timeout,
  children,
}: TransitionPrimitiveProps) {
  const unmountOnExit = isUnmountedOnExit && !alwaysMounted
  const [phase, setPhase] = useState<Phase>(() => ({
    status: getFirstStatus(visible, alwaysMounted, appear),
    inverse,
    since: 0,
  }))
  const timer = useRef<ReturnType<typeof setTimeout>>()

  useLayoutEffect(() => {
    clearTimeout(timer.current)
    // The content is drawn once in its hidden form before it enters.
    if (visible) {
      setPhase((phase) => (phase.status === 'unmounted' ? { ...phase, status: 'exited' } : phase))
    }
    // The press that caused this is seen to its end, and what else it renders is done by then.
    const start = setTimeout(
      () => setPhase((phase) => turn(phase, visible, inverse)),
      DEFAULT_PRESS_DURATION,
    )
    return () => clearTimeout(start)
    // The direction counts as it is when `visible` changes.
  }, [visible])

  useLayoutEffect(() => {
    const { status, since } = phase
    const goTo = (status: TransitionStatus) => setPhase((phase) => ({ ...phase, status }))
    if (status === 'exited' && unmountOnExit) goTo('unmounted')
    if (status !== 'entering' && status !== 'exiting') return
    // A phase that was to be broken off, and was not in the end, still ends when it should.
    const rest = since + timeout + EXTRA_SMOOTHNESS_TIMEOUT - performance.now()
    const next = status === 'entering' ? 'entered' : unmountOnExit ? 'unmounted' : 'exited'
    timer.current = setTimeout(() => goTo(next), rest)
    return () => clearTimeout(timer.current)
  }, [phase, unmountOnExit, timeout])

  return phase.status === 'unmounted' ? null : <>{children(phase.status, phase.inverse)}</>
}

function getFirstStatus(visible: boolean, alwaysMounted: boolean, appear: boolean) {
  if (visible) return appear ? 'exited' : 'entered'
  return alwaysMounted ? 'exited' : 'unmounted'
}

function turn(phase: Phase, visible: boolean, inverse: boolean): Phase {
  const { status } = phase
  const isThere = visible ? status === 'entered' : status === 'exited' || status === 'unmounted'
  if (isThere) return phase.inverse === inverse ? phase : { ...phase, inverse }
  const next = visible ? 'entering' : 'exiting'
  return { status: next, inverse, since: status === next ? phase.since : performance.now() }
}
