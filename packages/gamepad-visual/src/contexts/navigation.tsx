import { createContext, useContext, useMemo, type ReactNode } from 'react'
import { createFacetContext, createStaticFacet, type Facet } from '@pallix/vessa'

export type DisableNavigationPair = readonly [
  isNavigationDisabled: Facet<boolean>,
  setIsNavigationDisabled: (isDisabled: boolean) => void,
]

/** Outside a provider nothing moves focus, so navigation counts as disabled. */
export const isNavigationDisabledContext = createContext<DisableNavigationPair>([
  createStaticFacet(true),
  () => {},
])

/** While navigation is disabled no pad, key or mouse button reaches the screen. */
export const useDisableNavigation = () => useContext(isNavigationDisabledContext)

interface ToggleNavigationProviderProps {
  isNavigationDisabledFacet: Facet<boolean>
  setIsNavigationDisabled: (isDisabled: boolean) => void
  children?: ReactNode
}

export function ToggleNavigationProvider({
  isNavigationDisabledFacet,
  setIsNavigationDisabled,
  children,
}: ToggleNavigationProviderProps) {
  const pair = useMemo(
    () => [isNavigationDisabledFacet, setIsNavigationDisabled] as const,
    [isNavigationDisabledFacet, setIsNavigationDisabled],
  )
  return (
    <isNavigationDisabledContext.Provider value={pair}>
      {children}
    </isNavigationDisabledContext.Provider>
  )
}

/** While true, no landmark below keeps focus inside. */
const disableFocusBindingContext = createContext(false)
export const DisableFocusBindingProvider = disableFocusBindingContext.Provider
export const useDisableFocusBinding = () => useContext(disableFocusBindingContext)

/** Each value other than nothing asks the landmarks below to hand on focus again. */
const refreshFocusContext = createFacetContext<unknown>(undefined)
export const RefreshFocusProvider = refreshFocusContext.Provider
export const useRefreshFocus = () => useContext(refreshFocusContext)
