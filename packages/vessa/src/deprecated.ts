/*
 * Keeps deprecated names working by passing them on to the shared facets and the state hooks. A
 * local facet wraps one cell in a function marked as a facet definition, so it fits wherever a
 * shared one is expected.
 */
import { createFacet } from './core/createFacet'
import type { NoValue, WritableFacet } from './core/facet'
import { FACET_FACTORY, NO_VALUE } from './core/facet'
import type { FacetSetter } from './hooks/useFacetState'
import { isSetterFunction } from './hooks/useFacetState'
import { useFacetUnwrap } from './hooks/useFacetUnwrap'
import type { SharedFacet } from './shared/driver'
import { useSharedFacet } from './shared/driver'
import { sharedFacet } from './shared/sharedFacet'

/** @deprecated Use `sharedFacet`. */
export const facet = sharedFacet

/** Gives the same facet whatever the driver, and needs none. */
export interface LocalFacet<T> extends SharedFacet<T> {
  (driver?: unknown): WritableFacet<T>
}

/** @deprecated Use `useFacetState`. */
export function localFacet<T>(initialValue: T | NoValue): LocalFacet<T> {
  // Made once per definition, outside any component: everybody who uses the definition reads and
  // writes this same cell.
  const cell = createFacet<T>({ initialValue })
  return Object.assign(() => cell, { factory: FACET_FACTORY } as const)
}

/** @deprecated Use `useFacetUnwrap` with `useSharedFacet`. */
export function useFacet<T>(definition: SharedFacet<T>): T | undefined {
  const value = useFacetUnwrap(useSharedFacet(definition))
  // A facet without a value and one that holds `undefined` look the same to the caller.
  return value === NO_VALUE ? undefined : value
}

/** @deprecated Use `useFacetState`. */
export function useFacetSetter<T>(definition: LocalFacet<T>): FacetSetter<T, T | NoValue> {
  return (value) => {
    // A function is called with the held value, never stored as the value itself.
    if (isSetterFunction(value)) definition().setWithCallback(value)
    else definition().set(value)
  }
}
