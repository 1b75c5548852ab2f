import type { ReactNode } from 'react'
import { SafeZoneProvider } from '@pallix/device-information'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { safeZoneFacet } from './facets'

/** Draws nothing until the game has told which edges the display may cut off. */
export function SafeZoneEngineProvider({ children }: { children?: ReactNode }) {
  const safeZone = useFacetUnwrap(useSharedFacet(safeZoneFacet))
  if (safeZone === NO_VALUE || !safeZone) return null
  return (
    <SafeZoneProvider
      safeAreaX={safeZone.safeAreaX}
      safeAreaY={safeZone.safeAreaY}
      screenPositionX={safeZone.screenPositionX}
      screenPositionY={safeZone.screenPositionY}
    >
      {children}
    </SafeZoneProvider>
  )
}
