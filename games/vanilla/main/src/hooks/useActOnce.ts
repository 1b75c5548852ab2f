import { useRouteIsActive } from '@pallix/router'
import { createStaticFacet, useFacetEffect, type Facet } from '@pallix/vessa'
import { useCallback, useRef } from 'react'

/**
 * Milliseconds in which the game covers the page with what it does. No longer, since that can still
 * fail, and the player must be able to try again.
 */
const MOMENT = 1000

const noOutcome = createStaticFacet(undefined)

/**
 * For presses whose task the game doesn't show: `onClick={() => actOnce(join)}`. After one that acted,
 * others do nothing until its outcome changes or the screen becomes active again, and without an
 * outcome for a moment. Buttons that exclude each other share one; what has no outcome of its own among
 * them says so: `actOnce(join, false)`.
 *
 * Where the game shows the task, `useFacetCoroutine` already runs it once at a time. Against a second
 * press that meets an answer nobody has read yet, that button has `waitsToBeRead`.
 */
export function useActOnce(
  outcome?: Facet<unknown>,
): (action: () => void, hasOutcome?: boolean) => void {
  const busyUntil = useRef(0)
  const free = () => void (busyUntil.current = 0)
  useFacetEffect(free, [], [outcome ?? noOutcome])
  useFacetEffect(
    (isActive) => {
      if (isActive) free()
    },
    [],
    [useRouteIsActive()],
  )

  const usuallyHasOutcome = outcome !== undefined
  return useCallback(
    (action, hasOutcome = usuallyHasOutcome) => {
      if (performance.now() < busyUntil.current) return
      busyUntil.current = performance.now() + (hasOutcome ? Infinity : MOMENT)
      action()
    },
    [usuallyHasOutcome],
  )
}
