import type { RouteLocation } from '@pallix/router'
import { sharedFacet } from '@pallix/vessa'

/** The game's history. Its methods need their object. */
export interface RouterHistory {
  length: number
  action: string
  /** Oldest first, the current entry last; may be empty. */
  list: ArrayLike<RouteLocation>
  push(route: string, state: string): void
  replace(route: string, state: string): void
  goBack(): void
  go(steps: number): void
}

export interface RouterFacet {
  history: RouterHistory
}

export const ROUTER_FACET = 'core.router'
export const routerFacet = sharedFacet<RouterFacet>(ROUTER_FACET)

/** Stands for an empty history; no route matches it. */
export const ROUTER_INVALID_ROUTE = '/__INVALID_ROUTE__'
