import { useMemo } from 'react'
import type { Facet, FacetProp } from '../core/facet'
import { isFacet, NO_VALUE } from '../core/facet'

/** A prop as it is, but a facet that has no value yet counts as having this one. */
export function usePropWithDefault<T>(prop: FacetProp<T>, defaultValue: T): FacetProp<T> {
  return useMemo(
    () => (isFacet(prop) ? withDefault(prop, defaultValue) : prop),
    [prop, defaultValue],
  )
}

const withDefault = <T>(facet: Facet<T>, defaultValue: T): Facet<T> => ({
  get: () => {
    const value = facet.get()
    return value === NO_VALUE ? defaultValue : value
  },
  observe: (listener) => {
    if (facet.get() === NO_VALUE) listener(defaultValue)
    return facet.observe(listener)
  },
})
