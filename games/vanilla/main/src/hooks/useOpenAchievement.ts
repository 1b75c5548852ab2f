/*
 * Gives a press handler that pushes the details path of an achievement, built from the id that the
 * facet holds.
 */
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, type Facet } from '@pallix/vessa'
import type { Achievement } from '@vanilla/engine'
import { achievementDetailPath } from '../helper/paths'

export function useOpenAchievement(achievement: Facet<Achievement>): () => void {
  const { push } = useRouterAPI()
  return useFacetCallback(
    ({ id }) =>
      () =>
        push(achievementDetailPath(id)),
    [push],
    [achievement],
  )
}
