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
import type { RouteMatch } from './types'
import { isRedirect, isRoute, pathnameOnlyEqualityCheck, useGetCachedMatchFunction } from './utils'

export interface SwitchProps {
  /** Routes and redirects in matching order; other children show while any of them matches. */
  children?: ReactNode
  /** Called once for a run of pathnames that nothing matches. */
  onNotFound?: () => void
}

/** Gives the current pathname to the first route or redirect whose pattern matches it. */
export function Switch({ children, onNotFound }: SwitchProps) {
  const getMatcher = useGetCachedMatchFunction()
  const current = useFacetUnwrap(
    useFacetMemo(
      (state) => ({ pathname: currentLocation(state).pathname, action: state.action }),
      [],
      [useContext(stateContext)],
      pathnameOnlyEqualityCheck,
    ),
  )

  // Every route stays in the tree, matched or not: this is what keeps hidden screens mounted.
  const entries = current === NO_VALUE ? [] : Children.toArray(children)
  let found: { entry: ReactNode; match: RouteMatch } | undefined
  if (current !== NO_VALUE) {
    for (const entry of entries) {
      const pattern = patternOf(entry)
      const match = pattern !== undefined && getMatcher(pattern)(current.pathname)
      if (match) {
        found = { entry, match }
        break
      }
    }
  }

  const notFound = current !== NO_VALUE && !found
  useEffect(() => {
    if (notFound) onNotFound?.()
  }, [notFound, onNotFound])

  if (current === NO_VALUE) return null
  return (
    <>
      {entries.map((entry) => {
        const match = found?.entry === entry ? found.match : undefined
        if (isRoute(entry)) {
          return cloneElement(entry as ReactElement, { match, action: current.action })
        }
        if (isRedirect(entry)) return cloneElement(entry as ReactElement, { match })
        return found ? entry : null
      })}
    </>
  )
}

function patternOf(entry: ReactNode): string | undefined {
  if (isRoute(entry)) return (entry as ReactElement<{ route: string }>).props.route
  if (isRedirect(entry)) return (entry as ReactElement<{ from: string }>).props.from
  return undefined
}
