import type { ReactNode } from 'react'
import { FeatureFlagsProvider } from '@pallix/feature-flag'
import { slice } from '@pallix/gameface-hacks'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { featureFlagsFacet } from './facets'

const NO_FLAGS: readonly string[] = []

/** Until the game has answered, every flag is off. */
export function FeatureFlagsEngineProvider({ children }: { children?: ReactNode }) {
  // A copy, because a list of the game's lacks some operations on some platforms.
  const flags = useFacetUnwrap(
    useFacetMap(({ flags }) => slice(flags), [], [useSharedFacet(featureFlagsFacet)]),
  )
  return (
    <FeatureFlagsProvider value={flags === NO_VALUE ? NO_FLAGS : flags}>
      {children}
    </FeatureFlagsProvider>
  )
}
