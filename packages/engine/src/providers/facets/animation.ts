/*
 * Declares the shared facet that says whether screen animations are enabled.
 */
import { sharedFacet } from '@pallix/vessa'

export interface AnimationFacet {
  screenAnimationEnabled: boolean
}

export const ANIMATION_FACET = 'core.animation'
export const animationFacet = sharedFacet<AnimationFacet>(ANIMATION_FACET)
