import { useMemo, type ReactNode } from 'react'
import { FeatureFlagsProvider } from '@pallix/feature-flag'
import { slice } from '@pallix/gameface-hacks'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { featureFlagsFacet } from './facets'

/** Until the game has answered, every flag is off. */
export function FeatureFlagsEngineProvider({ children }: { children?: ReactNode }) {
  const game = useFacetUnwrap(useSharedFacet(featureFlagsFacet))
  // A copy, because a list of the game's lacks some operations on some platforms.
  const flags = useMemo(() => (game === NO_VALUE ? [] : slice(game.flags)), [game])
  return <FeatureFlagsProvider value={flags}>{children}</FeatureFlagsProvider>
}
