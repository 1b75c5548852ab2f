/*
 * Declares the shared facet that lists the enabled flags, and the name of one flag to look for.
 */
import { sharedFacet } from '@pallix/vessa'

export interface FeatureFlagsFacet {
  /** The names of the enabled flags. */
  flags: ArrayLike<string>
}

export const FEATURE_FLAGS_FACET = 'core.featureFlags'
export const featureFlagsFacet = sharedFacet<FeatureFlagsFacet>(FEATURE_FLAGS_FACET)

export const UNLOCKS_RECIPES_FEATURE_FLAG = 'vanilla.settings.unlockRecipes'
