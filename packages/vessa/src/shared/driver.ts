import { createContext, useContext } from 'react'
import type { Cleanup, Facet, FacetFactory } from '../core/facet'

/**
 * Obtains the values of a named facet from outside the page. It may call `update` before it returns,
 * and any number of times until the cleanup runs.
 */
export type SharedFacetDriver = (
  facetName: string,
  update: (value: unknown) => void,
  /** Handed to `update` when the other side does not know the name. */
  fallBack?: unknown,
  /** Called in place of the driver's own report of an error. */
  customErrorHandler?: (errorCode: string) => void,
) => Cleanup

/** Made once, at module level. With the same driver it gives the same facet each time. */
export interface SharedFacet<out T> {
  (driver: SharedFacetDriver): Facet<T>
  factory: FacetFactory
}

/** Without a provider nothing ever answers. */
export const sharedFacetDriverContext = createContext<SharedFacetDriver>(() => () => {})

export const SharedFacetDriverProvider = sharedFacetDriverContext.Provider

export function useSharedFacet<T>(definition: SharedFacet<T>): Facet<T> {
  return definition(useContext(sharedFacetDriverContext))
}
