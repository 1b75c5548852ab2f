import { useRouteParams, useRouteQuery, useRouterAPI, type RouteParams } from '@pallix/router'
import { NO_VALUE, useFacetUnwrap } from '@pallix/vessa'

/** @deprecated Use `useRouterAPI`. */
export const useRouteHistory = useRouterAPI

/** @deprecated Use `useRouteQuery`, which doesn't render the caller again. */
export function useRouteQueryUnwrapped(): URLSearchParams {
  const query = useFacetUnwrap(useRouteQuery())
  return query === NO_VALUE ? new URLSearchParams() : query
}

/** @deprecated Use `useRouteParams`, which doesn't render the caller again. */
export function useRouteParamsUnwrapped(): RouteParams {
  const params = useFacetUnwrap(useRouteParams())
  return params === NO_VALUE ? {} : params
}
