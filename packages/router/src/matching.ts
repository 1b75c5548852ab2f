import { useState } from 'react'
import { match, type MatchFunction } from 'path-to-regexp'
import type { EqualityCheck } from '@pallix/vessa'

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
  const [getMatcher] = useState(createMatcherCache)
  return getMatcher
}

function createMatcherCache() {
  const matchers = new Map<string, PathMatcher>()
  return (pattern: string) => {
    const matcher = matchers.get(pattern) ?? match<Record<string, string>>(pattern)
    matchers.set(pattern, matcher)
    return matcher
  }
}
