/*
 * Passes the game's split-screen values on to the children through a provider, and draws again
 * when they change.
 */
import type { ReactNode } from 'react'
import { SplitScreenProvider } from '@pallix/device-information'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { splitScreenFacet } from './facets'

/** Draws nothing until the game has told how many players share the display. */
export function SplitScreenEngineProvider({ children }: { children?: ReactNode }) {
  const splitScreen = useFacetUnwrap(useSharedFacet(splitScreenFacet))
  // NO_VALUE means no answer yet; the second check also holds the children back when the answer is
  // empty.
  if (splitScreen === NO_VALUE || !splitScreen) return null
  return (
    <SplitScreenProvider
      numActivePlayers={splitScreen.numActivePlayers}
      direction={splitScreen.splitScreenDirection}
      position={splitScreen.splitScreenPosition}
    >
      {children}
    </SplitScreenProvider>
  )
}
