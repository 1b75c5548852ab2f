import { sharedFacet } from '@pallix/vessa'
import { onEvent, trigger } from './bridge'

export enum VRMode {
  NoVR = 0,
  /** The view covers a small part of the world; the game draws full-screen overlays itself. */
  VRFull3DWorld = 1,
  VRVirtual2DScreen = 2,
}

export interface VRModeFacet {
  mode: VRMode
}

export const VR_MODE_FACET = 'core.vrMode'
/** No VR until the game says otherwise, so that no screen waits for its answer. */
export const vrModeSharedFacet = sharedFacet<VRModeFacet>(VR_MODE_FACET, { mode: VRMode.NoVR })

export const SOCIAL_FACET = 'core.social'
export const socialFacet = sharedFacet<unknown>(SOCIAL_FACET)

export const USER_FACET = 'core.user'
export const userFacet = sharedFacet<unknown>(USER_FACET)

export const PERFORMANCE_FACET = 'core.performanceFacet'

/** For performance tests, which have no providers around them. The game keeps the facet for good. */
export function observePerformanceSharedFacet(update: (value: unknown) => void): () => void {
  const unsubscribe = onEvent(`facet:updated:${PERFORMANCE_FACET}`, update)
  trigger('facet:request', [PERFORMANCE_FACET])
  return unsubscribe
}
