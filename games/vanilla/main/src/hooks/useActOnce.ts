import { PATIENCE } from '@pallix/engine'
import { useRouteIsActive } from '@pallix/router'
import { createStaticFacet, useFacetEffect, type Facet } from '@pallix/vessa'
import { useCallback, useRef } from 'react'

/** Milliseconds in which the game covers the page with what it does. */
const MOMENT = 1000

/** Milliseconds for which nobody gets a second world, where the game may only be slow with the first. */
export const CREATION_TIME = 30_000

const noOutcome = createStaticFacet(undefined)

/**
 * For presses whose task the game doesn't show: `onClick={() => actOnce(join)}`. After one that acted,
 * others do nothing until its outcome changes or the screen becomes active again, for a few seconds at
 * most, and without an outcome for a moment. Buttons that exclude each other share one; what has no
 * outcome of its own among them says so: `actOnce(join, false)`. What has one can be held back for
 * longer than the others: for the milliseconds of `repeatsAfter`, or those that it gives itself, as in
 * `actOnce(goBack, true, PATIENCE)`.
 *
 * Where the game shows the task, `useFacetCoroutine` already runs it once at a time. Against a second
 * press that meets an answer nobody has read yet, that button has `waitsToBeRead`.
 */
export function useActOnce(
  outcome?: Facet<unknown>,
  repeatsAfter = PATIENCE,
): (action: () => void, hasOutcome?: boolean, ownRepeatsAfter?: number) => void {
  const busyUntil = useRef(0)
  const repeatsFrom = useRef(0)
  const free = () => void (busyUntil.current = repeatsFrom.current = 0)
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
    (action, hasOutcome = usuallyHasOutcome, ownRepeatsAfter = repeatsAfter) => {
      const now = performance.now()
      if (now < busyUntil.current || (hasOutcome && now < repeatsFrom.current)) return
      busyUntil.current = now + (hasOutcome ? PATIENCE : MOMENT)
      if (hasOutcome) repeatsFrom.current = now + ownRepeatsAfter
      action()
    },
    [usuallyHasOutcome, repeatsAfter],
  )
}
