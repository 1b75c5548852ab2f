import { useContext, useMemo, type ReactNode } from 'react'
import { match } from 'path-to-regexp'
import {
  useFacetCallback,
  useFacetMap,
  useFacetMemo,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  apiContext,
  interruptionsContext,
  isActiveContext,
  isInBackgroundContext,
  stateContext,
} from './contexts'
import type { PathMatcher } from './matching'
import type { RouterAPI, RoutingState } from './types'

export interface RouterProviderProps {
  state: Facet<RoutingState>
  api: RouterAPI
  /** Patterns of screens that only interrupt another: whoever closes one is back where they were. */
  interruptions?: readonly string[]
  children?: ReactNode
}

const noInterruptions: readonly string[] = []

/** Hands a history that someone else owns to everything below. */
export function RouterProvider({
  state,
  api,
  interruptions = noInterruptions,
  children,
}: RouterProviderProps) {
  const matchers = useMemo(
    () => interruptions.map((pattern) => match<Record<string, string>>(pattern)),
    [interruptions],
  )
  return (
    <apiContext.Provider value={api}>
      <interruptionsContext.Provider value={matchers}>
        <stateContext.Provider value={state}>{children}</stateContext.Provider>
      </interruptionsContext.Provider>
    </apiContext.Provider>
  )
}

export interface DisableAPIProviderProps {
  disabled: Facet<boolean>
  children?: ReactNode
}

/** Drops navigation calls from below while `disabled` is true or has no value yet. */
export function DisableAPIProvider({ disabled, children }: DisableAPIProviderProps) {
  const api = useContext(apiContext)
  const whenEnabled = useFacetCallback(
    (isDisabled: boolean) => (call: () => void) => {
      if (!isDisabled) call()
    },
    [],
    [disabled],
  )
  const guarded = useMemo<RouterAPI>(
    () => ({
      push: (route) => void whenEnabled(() => api.push(route)),
      replace: (route) => void whenEnabled(() => api.replace(route)),
      goBack: () => void whenEnabled(() => api.goBack()),
      go: (steps) => void whenEnabled(() => api.go(steps)),
    }),
    [api, whenEnabled],
  )
  return <apiContext.Provider value={guarded}>{children}</apiContext.Provider>
}

export interface OverrideRouteIsActiveProps {
  value: FacetProp<boolean>
  /** Left out: what stands above holds. */
  isInBackground?: FacetProp<boolean>
  children?: ReactNode
}

/** Decides whether everything below counts as on an active route; if not, it can't navigate. */
export function OverrideRouteIsActive({
  value,
  isInBackground,
  children,
}: OverrideRouteIsActiveProps) {
  const active = useFacetWrap(value)
  const background = useFacetWrap(isInBackground ?? false)
  const disabled = useFacetMap((isActive) => !isActive, [], [active])
  return (
    <DisableAPIProvider disabled={disabled}>
      <isActiveContext.Provider value={active}>
        {isInBackground === undefined ? (
          children
        ) : (
          <isInBackgroundContext.Provider value={background}>
            {children}
          </isInBackgroundContext.Provider>
        )}
      </isActiveContext.Provider>
    </DisableAPIProvider>
  )
}

/** Whether an earlier entry of the history leads back to a route. */
export function isInBackground({ list }: RoutingState, matches: PathMatcher): boolean {
  // The list may be the game's own, which is read by length and index only.
  for (let index = 0; index < list.length - 1; index++) {
    if (matches(list[index].pathname)) return true
  }
  return false
}

export interface IsInBackgroundProviderProps {
  /** The pattern to look for among the earlier entries of the history. */
  route: string
  children?: ReactNode
}

export function IsInBackgroundProvider({ route, children }: IsInBackgroundProviderProps) {
  const matches = useMemo(() => match<Record<string, string>>(route), [route])
  const isBehind = useFacetMemo(
    (state) => isInBackground(state, matches),
    [matches],
    [useContext(stateContext)],
  )
  return (
    <isInBackgroundContext.Provider value={isBehind}>{children}</isInBackgroundContext.Provider>
  )
}
