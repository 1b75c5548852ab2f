/** How many of an achievement's steps are done, from the fraction that the game tells. */
export const getAchievementProgress = (progress: number, progressTarget: number): number =>
  Math.round(progress * progressTarget)
