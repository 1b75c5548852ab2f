import type { Arrows } from '../directions'
import type { FocusTree } from '../types'

// Signatures only for now; the bodies follow.
export declare function navigateToDirection(
  tree: FocusTree,
  focusedId: number | undefined,
  arrow: Arrows,
): number

export declare function legacyNavigateToAdjacentElement(
  tree: FocusTree,
  focusedId: number | undefined,
  reverse: boolean,
): number | undefined
