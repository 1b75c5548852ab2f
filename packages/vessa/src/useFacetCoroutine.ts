import type { DependencyList } from 'react'
import { useCallback, useLayoutEffect, useRef } from 'react'
import { asPromise } from './asPromise'
import { mapFacetsLightweight } from './core/derivedFacets'
import type { Facet, FacetList, FacetValues } from './core/facet'
import { NO_VALUE } from './core/facet'
import { useFacetCallback } from './hooks/useFacetCallback'
import { useFacetMap } from './hooks/useFacetMap'
import { sendAgain } from './shared/sharedFacet'

/** How far an operation of the game has come. */
export enum FacetTaskState {
  IDLE = 0,
  RUNNING = 1,
  DONE = 2,
  CANCELLED = 3,
  FAILED = 4,
}

/** Each `yield` hands out the state of an operation just started, and waits until it has ended. */
export type FacetSteps = Generator<Facet<FacetTaskState>, void, void>

const stateAtEnd = (state: FacetTaskState) => (state === FacetTaskState.RUNNING ? NO_VALUE : state)

const never = new Promise<never>(() => {})

/**
 * Runs several operations of the game one after another, written as one generator:
 *
 *     const save = useFacetCoroutine(
 *       (world) => function* (name: string) {
 *         world.save(name)
 *         yield saveState
 *         world.publish()
 *         yield publishState
 *       }, [], [worldFacet])
 *
 * It goes on only after an operation that is done; any other end closes the generator. There is one
 * run at a time, and none goes on after the component has unmounted.
 *
 * The game shows at once what it has been told to do, but sends its news later. So after each step the
 * game's records among the facets are sent to the page's observers again: what shows that an operation
 * is running stands from the press itself.
 */
export function useFacetCoroutine<const F extends FacetList, Args extends unknown[]>(
  callback: (...values: FacetValues<F>) => (...args: Args) => FacetSteps,
  dependencies: DependencyList,
  facets: F,
): (...args: Args) => Promise<void> {
  // Written in place, the callback is new on every render: a run always sees the latest props.
  const createSteps = useFacetCallback(callback, [callback, ...dependencies], facets)
  const run = useRef({ isRunning: false, isUnmounted: false, cancelStep: (): void => {} }).current
  const latestFacets = useRef<FacetList>(facets)
  latestFacets.current = facets

  // In the layout phase, or a step that has just ended would go on before this is known.
  useLayoutEffect(
    () => () => {
      run.isUnmounted = true
      run.cancelStep()
    },
    [run],
  )

  return useCallback(
    async (...args: Args) => {
      if (run.isRunning || run.isUnmounted) return
      const steps = createSteps(...args)
      if (steps === NO_VALUE) return

      run.isRunning = true
      try {
        for (const taskState of steps) {
          sendAgain(latestFacets.current)
          // The flow's own code, or whoever heard of the end first, may have unmounted the component.
          if (run.isUnmounted) await never
          const { promise, cancel } = asPromise(mapFacetsLightweight([taskState], stateAtEnd))
          run.cancelStep = cancel
          const state = await promise
          if (run.isUnmounted) await never
          if (state !== FacetTaskState.DONE) return
        }
      } finally {
        run.isRunning = false
        sendAgain(latestFacets.current)
      }
    },
    [createSteps, run],
  )
}

/** Whether any of the operations is running. */
export function useFacetCoroutineIsBlocked(
  taskStates: readonly Facet<FacetTaskState>[],
): Facet<boolean> {
  return useFacetMap((...states) => states.includes(FacetTaskState.RUNNING), [], taskStates)
}
