/*
 * Declares the contexts that carry routing down the tree. State, flags and parameters travel as
 * facets, the API and path matchers as plain values; without a provider, both flags read false and
 * parameters are empty.
 */
import { createContext } from 'react'
import { createFacetContext } from '@pallix/vessa'
import type { PathMatcher } from './matching'
import {
  DEFAULT_ROUTING_API,
  DEFAULT_ROUTING_STATE,
  type RouteParams,
  type RouterAPI,
  type RoutingState,
} from './types'

export const stateContext = createFacetContext<RoutingState>(DEFAULT_ROUTING_STATE)
export const apiContext = createContext<RouterAPI>(DEFAULT_ROUTING_API)
export const isActiveContext = createFacetContext<boolean>(false)
export const isInBackgroundContext = createFacetContext<boolean>(false)
export const interruptionsContext = createContext<readonly PathMatcher[]>([])
export const paramsContext = createFacetContext<RouteParams>({})
