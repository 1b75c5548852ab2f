import { useRef } from 'react'
import { match, type MatchFunction } from 'path-to-regexp'
import type { EqualityCheck } from '@pallix/vessa'

export function appendQuery(path: string, query: URLSearchParams): string {
  const text = query.toString()
  return text ? `${path}?${text}` : path
}

const propsOf = (child: unknown): Record<string, unknown> =>
  (child as { props?: Record<string, unknown> } | null)?.props ?? {}

/** A switch knows its routes and redirects by their props, so that any wrapper of them will do. */
export const isRoute = (child: unknown): boolean => {
  const { route, component } = propsOf(child)
  return Boolean(route && component)
}

export const isRedirect = (child: unknown): boolean => Boolean(propsOf(child).from)

/** Tells changes of the pathname only; query, hash and state don't count. */
export const pathnameOnlyEqualityCheck: EqualityCheck<{ pathname: string }> = () => {
  let last: string | undefined
  return ({ pathname }) => {
    if (pathname === last) return true
    last = pathname
    return false
  }
}

export type PathMatcher = MatchFunction<Record<string, string>>

/** Builds the matcher of a pattern when it is first asked for, and keeps it. */
export function useGetCachedMatchFunction(): (pattern: string) => PathMatcher {
  const cache = useRef<Map<string, PathMatcher>>(undefined)
  const get = useRef((pattern: string) => {
    cache.current ??= new Map()
    let matcher = cache.current.get(pattern)
    if (!matcher) {
      matcher = match<Record<string, string>>(pattern)
      cache.current.set(pattern, matcher)
    }
    return matcher
  })
  return get.current
}
