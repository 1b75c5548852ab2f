import { memo, useContext, useEffect, useRef, type ComponentType } from 'react'
import {
  NO_VALUE,
  strictShallowObjectEqualityCheck,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
} from '@pallix/vessa'
import { paramsContext, stateContext } from './contexts'
import { currentLocation } from './hooks'
import { IsInBackgroundProvider, OverrideRouteIsActive } from './providers'
import type { RouteMatch, RouteTransitionProps, RoutingState } from './types'

export interface RouteProps {
  /** Pattern of the pathname: literal segments, ":name" and ":name?". */
  route: string
  /** The screen. It reads everything it needs through the hooks. */
  component: ComponentType
  /** How the screen enters and leaves. */
  transitionComponent: ComponentType<RouteTransitionProps>
  /** The screen is never unmounted. The others live only while the history leads to them. */
  alwaysMounted?: boolean
  /** The screen is unmounted whenever it is left, forwards too. */
  unmountOnPush?: boolean
  /** The screen stays mounted when it is left by a back move. */
  keepMountedOnPop?: boolean
  /**
   * Names a parameter, of the path or the query, whose values are different things to visit. The
   * screen starts anew when another thing is shown.
   */
  visitOf?: string
  /** Set by the switch while this route is its first match. */
  match?: RouteMatch
  /** Set by the switch: whether the history leads back to this route. */
  isBehind?: boolean
}

/**
 * Shows a screen while the switch around it matches, and keeps it mounted by fixed rules. A page has
 * dozens of them, so a move in the history renders only those that it concerns.
 */
export const Route = memo(function Route({
  route,
  match,
  isBehind = false,
  visitOf,
  ...screen
}: RouteProps) {
  // A screen that is leaving still draws with the parameters it was last matched with.
  const params = useRef<RouteMatch['params']>({})
  if (match) params.current = match.params
  const paramsFacet = useFacetWrap(params.current, strictShallowObjectEqualityCheck)
  const currentIn = match !== undefined
  const visited = useVisited(visitOf, match)
  const action = useLastAction()

  const isKept = screen.alwaysMounted || screen.keepMountedOnPop
  const hasVisitEnded = !isKept && !currentIn && !isBehind
  // The player can be back before the screen has moved out, and would find the last visit.
  const visits = useRef({ count: 0, isOpen: false }).current
  if (currentIn && !visits.isOpen) visits.count++
  visits.isOpen = !hasVisitEnded

  return (
    <IsInBackgroundProvider route={route}>
      <paramsContext.Provider value={paramsFacet}>
        <OverrideRouteIsActive value={currentIn}>
          <RouteChild
            {...screen}
            key={`${visits.count} ${visited}`}
            action={action}
            currentIn={currentIn}
            hasVisitEnded={hasVisitEnded}
          />
        </OverrideRouteIsActive>
      </paramsContext.Provider>
    </IsInBackgroundProvider>
  )
})

/** The value of the parameter that tells visits apart, as of the last match. */
function useVisited(visitOf: string | undefined, match: RouteMatch | undefined) {
  const state = useContext(stateContext)
  const readQuery = (state: RoutingState) =>
    visitOf === undefined ? null : new URLSearchParams(currentLocation(state).search).get(visitOf)
  // The switch renders for another pathname alone.
  useFacetUnwrap(useFacetMap(readQuery, [visitOf], [state]))

  const visited = useRef<string | null>(null)
  const current = state.get()
  if (visitOf !== undefined && match && current !== NO_VALUE) {
    visited.current = match.params[visitOf] ?? readQuery(current)
  }
  return visited.current
}

/** What produced the current location, as of this render. */
function useLastAction(): string {
  const state = useContext(stateContext).get()
  return state === NO_VALUE ? 'PUSH' : state.action
}

type RouteChildProps = Omit<RouteProps, 'route' | 'match' | 'isBehind' | 'visitOf'> & {
  action: string
  currentIn: boolean
  hasVisitEnded: boolean
}

const RouteChild = memo(function RouteChild({
  component,
  transitionComponent: Transition,
  alwaysMounted,
  unmountOnPush,
  keepMountedOnPop,
  action,
  currentIn,
  hasVisitEnded,
}: RouteChildProps) {
  const keepMounted = useRef(false)
  const wasIn = useRef(false)
  useEffect(() => {
    wasIn.current = currentIn
  }, [currentIn])

  const inverse = action === 'POP'
  if (currentIn) keepMounted.current = true
  if (inverse && wasIn.current && !keepMountedOnPop) keepMounted.current = false

  return (
    <Transition
      visible={currentIn}
      alwaysMounted={alwaysMounted}
      unmountOnExit={!keepMounted.current || hasVisitEnded || Boolean(unmountOnPush)}
      contentComponent={component}
      inverse={inverse}
    />
  )
})
