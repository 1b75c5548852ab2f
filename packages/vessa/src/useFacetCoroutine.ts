import type { DependencyList } from 'react'
import { useCallback, useLayoutEffect, useRef } from 'react'
import { asPromise } from './asPromise'
import { mapFacetsLightweight } from './core/derivedFacets'
import type { Cleanup, Facet, FacetList, FacetValues } from './core/facet'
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
 * run at a time, or one for each `keyOf` the arguments, and none goes on after the component has
 * unmounted.
 *
 * The game shows at once what it has been told to do, but sends its news later. So after each step the
 * game's records among the facets are sent to the page's observers again: what shows that an operation
 * is running stands from the press itself.
 */
export function useFacetCoroutine<const F extends FacetList, Args extends unknown[]>(
  callback: (...values: FacetValues<F>) => (...args: Args) => FacetSteps,
  dependencies: DependencyList,
  facets: F,
  keyOf?: (...args: Args) => string,
): (...args: Args) => Promise<void> {
  // Written in place, the callback is new on every render: a run always sees the latest props.
  const createSteps = useFacetCallback(callback, [callback, ...dependencies], facets)
  /** What cancels the step that a run is at, by the run's key. */
  const runs = useRef(new Map<string | undefined, Cleanup>()).current
  const isUnmounted = useRef(false)
  const latestFacets = useRef<FacetList>(facets)
  latestFacets.current = facets

  // In the layout phase, or a step that has just ended would go on before this is known.
  useLayoutEffect(
    () => () => {
      isUnmounted.current = true
      runs.forEach((cancelStep) => cancelStep())
    },
    [runs],
  )

  return useCallback(
    async (...args: Args) => {
      const key = keyOf?.(...args)
      if (runs.has(key) || isUnmounted.current) return
      const steps = createSteps(...args)
      if (steps === NO_VALUE) return

      runs.set(key, () => {})
      try {
        for (const taskState of steps) {
          sendAgain(latestFacets.current)
          // The flow's own code, or whoever heard of the end first, may have unmounted the component.
          if (isUnmounted.current) await never
          const { promise, cancel } = asPromise(mapFacetsLightweight([taskState], stateAtEnd))
          runs.set(key, cancel)
          const state = await promise
          if (isUnmounted.current) await never
          if (state !== FacetTaskState.DONE) return
        }
      } finally {
        runs.delete(key)
        sendAgain(latestFacets.current)
      }
    },
    [createSteps, keyOf, runs],
  )
}

/** Whether any of the operations is running. */
export function useFacetCoroutineIsBlocked(
  taskStates: readonly Facet<FacetTaskState>[],
): Facet<boolean> {
  return useFacetMap((...states) => states.includes(FacetTaskState.RUNNING), [], taskStates)
}
