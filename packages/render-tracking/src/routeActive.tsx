import type { ReactNode } from 'react'
import type { FacetProp } from '@pallix/vessa'
import { OverrideRouteIsActive, useRouteIsActive } from '@pallix/router'

export interface RouteActiveProviderProps {
  active: FacetProp<boolean>
  children?: ReactNode
}

/** @deprecated Use `OverrideRouteIsActive` of the router. */
export function RouteActiveProvider({ active, children }: RouteActiveProviderProps) {
  return <OverrideRouteIsActive value={active}>{children}</OverrideRouteIsActive>
}

/** @deprecated Use `useRouteIsActive` of the router. */
export const useRouteActive = useRouteIsActive
