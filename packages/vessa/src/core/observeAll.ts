import type { Cleanup, FacetList } from './facet'

/**
 * Observes every facet of a list, or none when one of them fails to start. Each observation has a
 * function of its own, since a cell holds a function only once: with a shared one the first to leave
 * would end it for everybody.
 */
export function observeAll(
  facets: FacetList,
  listener: (value: unknown, index: number) => void,
): Cleanup {
  const unsubscribers: Cleanup[] = []
  const unsubscribe = () => {
    for (const end of unsubscribers) end()
  }
  try {
    facets.forEach((facet, index) => {
      unsubscribers.push(facet.observe((value) => listener(value, index)))
    })
  } catch (error) {
    unsubscribe()
    throw error
  }
  return unsubscribe
}

/** Keeps facets up to date for their `get`: only what is observed has a current value. */
export function keepObserved(facets: FacetList): Cleanup {
  return observeAll(facets, () => {})
}
