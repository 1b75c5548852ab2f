import { useContext } from 'react'
import { useFacetMap, type Facet } from '@pallix/vessa'
import {
  apiContext,
  interruptionsContext,
  isActiveContext,
  isInBackgroundContext,
  paramsContext,
  stateContext,
} from './contexts'
import type { RouteLocation, RouteParams, RouterAPI, RoutingState } from './types'

export const currentLocation = ({ list }: RoutingState): RouteLocation => list[list.length - 1]

/** Inside a route, its calls do nothing while that route is not active. */
export const useRouterAPI = (): RouterAPI => useContext(apiContext)

export const useRouteIsActive = (): Facet<boolean> => useContext(isActiveContext)

/** True while an earlier entry of the history belongs to the enclosing route. */
export const useRouteIsInBackground = (): Facet<boolean> => useContext(isInBackgroundContext)

/**
 * The enclosing route's parameters, as written in the path. A screen names its own:
 * `useRouteParams<{ id: string; type?: string }>()`.
 */
export function useRouteParams<Params extends object = RouteParams>(): Facet<Params> {
  // The route's pattern decides which parameters there are; only its screen knows it.
  return useContext(paramsContext) as Facet<unknown> as Facet<Params>
}

export const useRoutePathname = (): Facet<string> =>
  useFacetMap((state) => currentLocation(state).pathname, [], [useContext(stateContext)])

/** The pathname without what only interrupts the player, such as an announcement: it leads back there. */
export function useUninterruptedPathname(): Facet<string> {
  const interruptions = useContext(interruptionsContext)
  return useFacetMap(
    ({ list }) => {
      let index = list.length - 1
      while (index > 0 && interruptions.some((matches) => matches(list[index].pathname))) index--
      return list[index].pathname
    },
    [interruptions],
    [useContext(stateContext)],
  )
}

export const useRouteHash = (): Facet<string> =>
  useFacetMap((state) => currentLocation(state).hash, [], [useContext(stateContext)])

export function useRouteQuery(): Facet<URLSearchParams> {
  // Two steps, so that the query is parsed again only when its text has changed.
  const search = useFacetMap(
    (state) => currentLocation(state).search,
    [],
    [useContext(stateContext)],
  )
  return useFacetMap((text) => new URLSearchParams(text), [], [search])
}
