import { sharedFacet } from '@pallix/vessa'

export interface CustomScalingFacet {
  /** Replaces the page's scaling mode, unless empty. */
  scalingModeOverride?: string | null
  /** Scale steps added in the "fixed" mode. */
  fixedGuiScaleModifier: number
  /** Everything a quarter larger. */
  guiAccessibilityScaling?: boolean | null
}

export const CUSTOM_SCALING_FACET = 'core.customScaling'
export const customScalingFacet = sharedFacet<CustomScalingFacet>(CUSTOM_SCALING_FACET)
