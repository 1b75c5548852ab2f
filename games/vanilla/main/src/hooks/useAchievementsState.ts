import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { isAchievementsLoadedSelector } from '@vanilla/engine'
import { useTimeout } from './useTimeout'

/** In milliseconds. */
const LOADING_WARNING = 1500
const LOADING_TIMEOUT = 10_000

export type AchievementsState = 'achievements' | 'loading-slow' | 'loading-failed'

/**
 * What a screen about the player's achievements can show while the game loads them. However late
 * they come, they take the place of the error.
 */
export function useAchievementsState() {
  const isLoaded = useSharedFacet(isAchievementsLoadedSelector)
  const isSlow = useTimeout(isLoaded, LOADING_WARNING)
  const hasFailed = useTimeout(isLoaded, LOADING_TIMEOUT)
  return useFacetMap(
    (isLoaded, isSlow, hasFailed): AchievementsState => {
      if (isLoaded || !isSlow) return 'achievements'
      return hasFailed ? 'loading-failed' : 'loading-slow'
    },
    [],
    [isLoaded, isSlow, hasFailed],
  )
}
