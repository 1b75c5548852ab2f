import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  PostStatus,
  vantalActionsFacet,
  vantalStoriesSettingsFacet,
} from '@vanilla/engine'
import { useCallback } from 'react'
import { useIsSavingSettings } from '../../components/StoriesOptIn'
import { getSettingsRequest } from '../../helper/storiesServer'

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

/**
 * The way back to the stories. Right after opting out it leads out of both, as it does once the dialog
 * stands that says so.
 */
export function useSaveAndGoBack(exit: () => void) {
  const { goBack } = useRouterAPI()
  const save = useFacetCallback(
    (actions, { currentFetchState }, { vantalId }) =>
      () => {
        // Before the settings have arrived, the record holds anything: it would opt players out.
        const areOwn = getSettingsRequest().vantalId === vantalId
        if (areOwn && currentFetchState === FetchStatus.Success)
          actions.postSettingsOnExit(vantalId)
      },
    [],
    [
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalStoriesSettingsFacet),
      useRouteParams<{ vantalId?: string }>(),
    ],
  )
  const isOptingOut = useIsSavingSettings()
  return useCallback(() => {
    if (isOptingOut()) return exit()
    save()
    goBack()
  }, [isOptingOut, exit, save, goBack])
}
