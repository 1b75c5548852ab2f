import { useEffect, useMemo } from 'react'
import { compile } from 'path-to-regexp'
import { NO_VALUE } from '@pallix/vessa'
import { useRouteQuery, useRouterAPI } from './hooks'
import type { RouteMatch } from './types'

export interface RedirectProps {
  /** Pattern of the pathname that leads elsewhere; the switch reads it. */
  from: string
  /** Pattern of the destination, filled with the parameters of `from`. */
  to: string
  /** Takes the current query along. */
  keepQuery?: boolean
  /** Set by the switch while this redirect is its first match. */
  match?: RouteMatch
}

/** Replaces the current location by another while the switch around it matches. */
export function Redirect({ to, keepQuery = false, match }: RedirectProps) {
  const api = useRouterAPI()
  const currentQuery = useRouteQuery()
  const buildPath = useMemo(() => compile(to), [to])

  useEffect(() => {
    if (!match) return
    const query = currentQuery.get()
    if (query === NO_VALUE) return
    const path = buildPath(match.params)
    api.replace(keepQuery ? appendQuery(path, query) : path)
    // The query is read when the redirect happens; a later change of it is no reason to go again.
  }, [match, buildPath, keepQuery, api])

  return null
}

export function appendQuery(path: string, query: URLSearchParams): string {
  const text = query.toString()
  return text ? `${path}?${text}` : path
}
