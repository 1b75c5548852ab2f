import type { Context } from 'react'
import { createContext } from 'react'
import { createStaticFacet } from '../core/createFacet'
import type { Facet } from '../core/facet'

/** A context of a facet; outside any provider it always holds the initial value. */
export function createFacetContext<T>(initialValue: T): Context<Facet<T>> {
  return createContext(createStaticFacet(initialValue))
}
