import type { Cleanup, FacetList, FacetValues } from './facet'

export type FacetEffect<F extends FacetList> = (...values: FacetValues<F>) => Cleanup | void

export interface EffectRuns<F extends FacetList> {
  run: (...values: FacetValues<F>) => void
  /** Runs the last clean-up. Nothing runs any more after it. */
  end: () => void
}

/**
 * The runs of an effect, one after another, each behind the clean-up of the one before. An effect
 * may set what it depends on, which asks for its next run, or end itself, while it still runs.
 */
export function createEffectRuns<F extends FacetList>(effect: FacetEffect<F>): EffectRuns<F> {
  const due: FacetValues<F>[] = []
  let hasEnded = false
  let cleanup: Cleanup | void

  const cleanUp = () => {
    const last = cleanup
    cleanup = undefined
    last?.()
  }

  return {
    run: (...values) => {
      // The one that runs already goes on to these.
      if (due.push(values) > 1) return
      try {
        for (const next of due) {
          cleanUp()
          if (hasEnded) break
          cleanup = effect(...next)
        }
      } finally {
        due.length = 0
        if (hasEnded) cleanUp()
      }
    },
    end: () => {
      hasEnded = true
      cleanUp()
    },
  }
}
