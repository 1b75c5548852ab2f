import { createContext, useContext, useMemo, type ReactNode } from 'react'
import { NO_VALUE, type Facet } from '@pallix/vessa'
import { generateCacheId, type QueryParameters } from './cacheId'

/** Builds the facet of one query; calls `onCleanup` when that facet is no longer observed. */
export type QueryDriver = (
  queryName: string,
  parameters: QueryParameters | null | undefined,
  cacheId: string,
  onCleanup: () => void,
) => Facet<unknown>

type RequestQuery = (queryName: string, parameters?: QueryParameters | null) => Facet<unknown>

/** Stands where no driver is above: never has a value. */
export const dummyFacet: Facet<unknown> = {
  get: () => NO_VALUE,
  observe: () => () => {},
}

const queryContext = createContext<RequestQuery>(() => dummyFacet)

export interface CQRSQueryDriverProviderProps {
  driver: QueryDriver
  children?: ReactNode
}

/** Equal queries below share one facet for as long as somebody observes it. */
export function CQRSQueryDriverProvider({ driver, children }: CQRSQueryDriverProviderProps) {
  const pool = useMemo(() => new Map<string, Facet<unknown>>(), [])
  const requestQuery = useMemo<RequestQuery>(
    () => (queryName, parameters) => {
      const cacheId = generateCacheId(queryName, parameters)
      const pooled = pool.get(cacheId)
      if (pooled) return pooled
      const facet = driver(queryName, parameters, cacheId, () => pool.delete(cacheId))
      pool.set(cacheId, facet)
      return facet
    },
    [driver, pool],
  )
  return <queryContext.Provider value={requestQuery}>{children}</queryContext.Provider>
}

/** The facet that the game computes from these parameters. */
export function useQuery<T>(queryName: string, parameters?: QueryParameters | null): Facet<T> {
  const requestQuery = useContext(queryContext)
  // Only the caller knows what the game answers to this name.
  return useMemo(
    () => requestQuery(queryName, parameters) as Facet<T>,
    [requestQuery, queryName, parameters],
  )
}
