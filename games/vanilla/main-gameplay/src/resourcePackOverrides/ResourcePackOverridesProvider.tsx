import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import {
  resourcePackOverridesSharedFacet,
  type ResourcePackOverridesFacet,
} from '@vanilla/engine-gameplay'
import { useMemo, type ReactNode } from 'react'
import type { TextureOptions } from './declarations'
import { readOverrides } from './readOverrides'

export interface ResourcePackOverridesProviderProps extends TextureOptions {
  children?: ReactNode
}

/**
 * Dresses buttons as the world's resource packs want them. Nothing shows before the game has told
 * how, or it might keep a picture of a screen in the wrong clothes.
 */
export function ResourcePackOverridesProvider({
  disablePackProtocol,
  children,
}: ResourcePackOverridesProviderProps) {
  const overrides = useFacetUnwrap(useSharedFacet(resourcePackOverridesSharedFacet))
  const { lastUpdated, definitions }: ResourcePackOverridesFacet =
    overrides === NO_VALUE ? {} : overrides
  const collection = useMemo(
    () => readOverrides(definitions, { disablePackProtocol }),
    // The stamp counts, since the game may change its list in place.
    [lastUpdated, definitions, disablePackProtocol],
  )
  if (!lastUpdated) return null
  // Also without a collection, so that a pack that is put on or off keeps the screens mounted.
  return <SemanticTokensProvider collection={collection}>{children}</SemanticTokensProvider>
}
