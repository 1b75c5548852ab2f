import { memo, useEffect, useRef, type ComponentType } from 'react'
import { strictShallowObjectEqualityCheck, useFacetWrap } from '@pallix/vessa'
import { paramsContext } from './contexts'
import { IsInBackgroundProvider, OverrideRouteIsActive } from './providers'
import type { RouteMatch, RouteTransitionProps } from './types'

export interface RouteProps {
  /** Pattern of the pathname: literal segments, ":name" and ":name?". */
  route: string
  /** The screen. It reads everything it needs through the hooks. */
  component: ComponentType
  /** How the screen enters and leaves. */
  transitionComponent: ComponentType<RouteTransitionProps>
  /** The screen is never unmounted. */
  alwaysMounted?: boolean
  /** The screen is unmounted whenever it is left, forwards too. */
  unmountOnPush?: boolean
  /** The screen stays mounted when it is left by a back move. */
  keepMountedOnPop?: boolean
  /** Set by the switch while this route is its first match. */
  match?: RouteMatch
  /** Set by the switch: what produced the current pathname. */
  action?: string
}

/** Shows a screen while the switch around it matches, and keeps it mounted by fixed rules. */
export function Route({ route, match, action = 'PUSH', ...screen }: RouteProps) {
  // A screen that is leaving still draws with the parameters it was last matched with.
  const params = useRef<RouteMatch['params']>({})
  if (match) params.current = match.params
  const paramsFacet = useFacetWrap(params.current, strictShallowObjectEqualityCheck)
  const currentIn = match !== undefined

  return (
    <IsInBackgroundProvider route={route}>
      <paramsContext.Provider value={paramsFacet}>
        <OverrideRouteIsActive value={currentIn}>
          <RouteChild {...screen} action={action} currentIn={currentIn} />
        </OverrideRouteIsActive>
      </paramsContext.Provider>
    </IsInBackgroundProvider>
  )
}

type RouteChildProps = Omit<RouteProps, 'route' | 'match' | 'action'> & {
  action: string
  currentIn: boolean
}

const RouteChild = memo(function RouteChild({
  component,
  transitionComponent: Transition,
  alwaysMounted,
  unmountOnPush,
  keepMountedOnPop,
  action,
  currentIn,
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
      unmountOnExit={!keepMounted.current || Boolean(unmountOnPush)}
      contentComponent={component}
      inverse={inverse}
    />
  )
})
