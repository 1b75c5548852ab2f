import {
  Children,
  cloneElement,
  useContext,
  useEffect,
  type ReactElement,
  type ReactNode,
} from 'react'
import { NO_VALUE, useFacetMemo, useFacetUnwrap } from '@pallix/vessa'
import { stateContext } from './contexts'
import { currentLocation } from './hooks'
import {
  isRedirect,
  isRoute,
  pathnameOnlyEqualityCheck,
  useGetCachedMatchFunction,
  type PathMatcher,
} from './matching'
import { isInBackground } from './providers'
import type { RouteProps } from './Route'
import type { RouteMatch } from './types'

export interface SwitchProps {
  /** Routes and redirects in matching order; other children show while any of them matches. */
  children?: ReactNode
  /** Called once for a run of pathnames that nothing matches. */
  onNotFound?: () => void
}

/** Gives the current pathname to the first route or redirect whose pattern matches it. */
export function Switch({ children, onNotFound }: SwitchProps) {
  const getMatcher = useGetCachedMatchFunction()
  const routing = useContext(stateContext)
  const current = useFacetUnwrap(
    useFacetMemo(
      (state) => ({ pathname: currentLocation(state).pathname }),
      [],
      [routing],
      pathnameOnlyEqualityCheck,
    ),
  )
  const entries = Children.toArray(children)
  const found = current === NO_VALUE ? undefined : findMatch(entries, current.pathname, getMatcher)

  const isNotFound = current !== NO_VALUE && !found
  useEffect(() => {
    if (isNotFound) onNotFound?.()
  }, [isNotFound, onNotFound])

  if (current === NO_VALUE) return null
  const state = routing.get()
  // Every route stays in the tree, matched or not: this is what keeps hidden screens mounted.
  return (
    <>
      {entries.map((entry) => {
        const match = found?.entry === entry ? found.match : undefined
        if (isRoute(entry)) {
          const route = entry as ReactElement<RouteProps>
          // The context's facet may hear only later that another screen has come over this one.
          const isBehind =
            state !== NO_VALUE && isInBackground(state, getMatcher(route.props.route))
          return cloneElement(route, { match, isBehind })
        }
        if (isRedirect(entry)) return cloneElement(entry as ReactElement, { match })
        return found ? entry : null
      })}
    </>
  )
}

function findMatch(
  entries: readonly ReactNode[],
  pathname: string,
  getMatcher: (pattern: string) => PathMatcher,
): { entry: ReactNode; match: RouteMatch } | undefined {
  for (const entry of entries) {
    const pattern = patternOf(entry)
    const match = pattern !== undefined && getMatcher(pattern)(pathname)
    if (match) return { entry, match }
  }
  return undefined
}

function patternOf(entry: ReactNode): string | undefined {
  if (isRoute(entry)) return (entry as ReactElement<{ route: string }>).props.route
  if (isRedirect(entry)) return (entry as ReactElement<{ from: string }>).props.from
  return undefined
}
