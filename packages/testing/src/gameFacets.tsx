/*
 * Keeps one writable facet for each name, shared by the driver that Game provides and by send, so
 * a value sent reaches whoever asked for that name.
 */
import type { ReactNode } from 'react'
import {
  createFacet,
  NO_VALUE,
  SharedFacetDriverProvider,
  type SharedFacetDriver,
  type WritableFacet,
} from '@pallix/vessa'

/** A game that answers requests for the facets it was given, and takes new values. */
export function gameFacets(values: Record<string, unknown>) {
  const facets = new Map<string, WritableFacet<unknown>>()
  const facetOf = (name: string) => {
    // An unknown name gets a facet without a value, so a request may come before the first send.
    const facet = facets.get(name) ?? createFacet<unknown>({ initialValue: NO_VALUE })
    facets.set(name, facet)
    return facet
  }
  const send = (name: string, value: unknown) => facetOf(name).set(value)
  for (const name of Object.keys(values)) send(name, values[name])

  const driver: SharedFacetDriver = (name, update) => facetOf(name).observe(update)
  const Game = ({ children }: { children?: ReactNode }) => (
    <SharedFacetDriverProvider value={driver}>{children}</SharedFacetDriverProvider>
  )
  return { Game, send }
}
