/*
 * Declares the shared facet for a divided screen. Its value may be null, so readers have to allow
 * for that.
 */
import type { SplitScreenDirection } from '@pallix/device-information'
import { sharedFacet } from '@pallix/vessa'

export interface SplitScreenFacet {
  numActivePlayers: number
  splitScreenDirection: SplitScreenDirection
  /** Which of the screens this view is, from 0. */
  splitScreenPosition: number
}

export const SPLIT_SCREEN_FACET = 'core.splitScreen'
export const splitScreenFacet = sharedFacet<SplitScreenFacet | null>(SPLIT_SCREEN_FACET)
