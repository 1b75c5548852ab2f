import type { ComponentType } from 'react'

/** One entry of the history. */
export interface RouteLocation {
  pathname: string
  /** The query with its leading "?", or empty. */
  search: string
  /** The fragment with its leading "#", or empty. */
  hash: string
  state: string
}

export interface RoutingState {
  length: number
  /** What produced the current entry: "POP" is a back move, everything else a forward one. */
  action: string
  /** Oldest first, the current location last; never empty. */
  list: ArrayLike<RouteLocation>
}

/** Navigation asked of the owner of the history. A route may carry a query and a hash. */
export interface RouterAPI {
  push: (route: string) => void
  replace: (route: string) => void
  goBack: () => void
  go: (steps: number) => void
}

/** Values stand as written in the path, not decoded. An optional one may be missing. */
export type RouteParams = Record<string, string | undefined>

export interface RouteMatch {
  /** Holds the parameters that the path has, and no others. */
  params: Record<string, string>
}

/** What a route hands to the component that brings its screen in and out. */
export interface RouteTransitionProps {
  /** The route is the current one. */
  visible: boolean
  alwaysMounted?: boolean
  /** Take the screen down once it is no longer visible, instead of keeping it hidden. */
  unmountOnExit: boolean
  /** The screen; drawn without props. */
  contentComponent: ComponentType
  /** The last move went back. */
  inverse: boolean
}

export const DEFAULT_ROUTING_STATE: RoutingState = {
  length: 1,
  action: 'PUSH',
  list: [{ pathname: '', search: '', hash: '', state: '' }],
}

export const DEFAULT_ROUTING_API: RouterAPI = {
  push: () => {},
  replace: () => {},
  goBack: () => {},
  go: () => {},
}
