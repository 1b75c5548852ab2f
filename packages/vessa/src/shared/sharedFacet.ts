import { createFacet } from '../core/createFacet'
import { defaultEqualityCheck } from '../core/defaultEqualityCheck'
import type { Selector } from '../core/derivedFacets'
import { mapFacetsCached, mapFacetsLightweight } from '../core/derivedFacets'
import type { EqualityCheck, Facet, FacetList, NoValue } from '../core/facet'
import { FACET_FACTORY, NO_VALUE } from '../core/facet'
import { batch } from '../core/scheduler'
import type { SharedFacet, SharedFacetDriver } from './driver'

export type SharedFacetList = readonly SharedFacet<unknown>[]

/** The facets of a list of definitions: `[SharedFacet<A>, SharedFacet<B>]` gives facets of A, B. */
export type ResolvedFacets<D extends SharedFacetList> = {
  -readonly [K in keyof D]: D[K] extends SharedFacet<infer V> ? Facet<V> : never
}

export type SharedSelector<D extends SharedFacetList, M> = Selector<ResolvedFacets<D>, M>

/** Keeps one facet for each driver, so that resolving in every render costs one look-up. */
function createDefinition<T>(create: (driver: SharedFacetDriver) => Facet<T>): SharedFacet<T> {
  const facets = new WeakMap<SharedFacetDriver, Facet<T>>()
  const resolve = (driver: SharedFacetDriver) => {
    let facet = facets.get(driver)
    if (!facet) {
      facet = create(driver)
      facets.set(driver, facet)
    }
    return facet
  }
  return Object.assign(resolve, { factory: FACET_FACTORY } as const)
}

/** How what a driver has sent is sent once more. */
const resends = new WeakMap<Facet<unknown>, () => void>()

/**
 * Sends the records of shared facets to their observers again, as the driver does with news. They are
 * live objects, so whoever hears of them sees what has changed since. Other facets are left alone:
 * those computed from such a record follow it.
 */
export function sendAgain(facets: FacetList): void {
  batch(() => {
    for (const facet of facets) resends.get(facet)?.()
  })
}

/** Defines a facet whose values come from outside the page, while it is observed. */
export function sharedFacet<T>(name: string, initialValue: T | NoValue = NO_VALUE): SharedFacet<T> {
  return createDefinition((driver) => {
    const facet = createFacet<T>({
      initialValue,
      // The name is the only promise that these values are of type T.
      startSubscription: (update) => driver(name, update as (value: unknown) => void),
    })
    resends.set(facet, () => facet.setWithCallback((held) => held))
    return facet
  })
}

/** Defines a facet computed from other definitions, once for all who observe it. */
export function sharedSelector<const D extends SharedFacetList, M>(
  selector: SharedSelector<D, M>,
  facets: D,
  equalityCheck: EqualityCheck<M> = defaultEqualityCheck,
): SharedFacet<M> {
  return createDefinition((driver) => {
    const inputs = facets.map((definition) => definition(driver)) as ResolvedFacets<D>
    const cached = mapFacetsCached(inputs, selector, equalityCheck)
    const unobserved = mapFacetsLightweight(inputs, selector)
    return {
      observe: (listener) => cached.observe(listener),
      // Lets a component's first render see the value before it observes it.
      get: () => {
        const value = cached.get()
        return value === NO_VALUE ? unobserved.get() : value
      },
    }
  })
}

/** A family of selectors, one for each parameter, made when the parameter is first asked for. */
export function sharedDynamicSelector<P, const D extends SharedFacetList, M>(
  selectorFactory: (parameter: P) => readonly [selector: SharedSelector<D, M>, facets: D],
  equalityCheck: EqualityCheck<M> = defaultEqualityCheck,
): (parameter: P) => SharedFacet<M> {
  const definitions = new Map<P, SharedFacet<M>>()
  return (parameter) => {
    let definition = definitions.get(parameter)
    if (!definition) {
      const [selector, facets] = selectorFactory(parameter)
      definition = sharedSelector(selector, facets, equalityCheck)
      definitions.set(parameter, definition)
    }
    return definition
  }
}
