import { sharedFacet } from '@pallix/vessa'

/** Pixels that the display may cut off, and how far the player has moved the picture. */
export interface SafeZoneFacet {
  safeAreaX: number
  safeAreaY: number
  screenPositionX: number
  screenPositionY: number
}

export const SAFE_ZONE_FACET = 'core.safeZone'
export const safeZoneFacet = sharedFacet<SafeZoneFacet | null>(SAFE_ZONE_FACET)
