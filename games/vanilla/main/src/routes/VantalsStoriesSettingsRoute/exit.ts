import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  PostStatus,
  vantalActionsFacet,
  vantalStoriesSettingsFacet,
} from '@vanilla/engine'

/** Leaves the settings and the stories below them together. */
export function useExitVantalsStories() {
  const { go } = useRouterAPI()
  return useFacetCallback(
    (actions) => () => {
      actions.clearSettingsStatus()
      go(-2)
    },
    [go],
    [useSharedFacet(vantalActionsFacet)],
  )
}

/** Only opting out sends the settings while the screen is open. */
export function useExitVantalsStoriesOnOptOutComplete(exit: () => void) {
  useFacetEffect(
    (isActive, { currentPostState, currentFetchState }) => {
      const isSaved =
        currentPostState === PostStatus.Success && currentFetchState === FetchStatus.Success
      if (isActive && isSaved) exit()
    },
    [exit],
    [useRouteIsActive(), useSharedFacet(vantalStoriesSettingsFacet)],
  )
}
