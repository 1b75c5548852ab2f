import { useCallback } from 'react'
import { useRouteIsActive } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { buildSettingsFacet, createNewWorldFacet } from '@vanilla/engine'
import { useReportPress } from '@vanilla/ui'
import { beginHostedCreation } from './beginHostedCreation'
import { useCreateNewWorldOnPreviewVantal } from './useCreateNewWorldOnPreviewVantal'

/** Creates the world on a hosted server, which the game's own screens help to choose. */
export function useHostedCreation() {
  const creation = useSharedFacet(createNewWorldFacet)
  const previewVantal = useCreateNewWorldOnPreviewVantal()
  const { create: createOnPreviewVantal, reset } = previewVantal

  const reportPress = useReportPress()
  const create = useFacetCallback(
    ({ isPreviewBuild }, creation) =>
      () => {
        if (isPreviewBuild) createOnPreviewVantal()
        else beginHostedCreation(creation, reportPress)
      },
    [createOnPreviewVantal, reportPress],
    [useSharedFacet(buildSettingsFacet), creation],
  )

  const forgetWorld = useFacetCallback(
    (creation) => () => {
      creation.inWorldCreation = false
    },
    [],
    [creation],
  )
  // Or the next screen that makes a server, or asks for the touch controls, would create the world.
  const giveUp = useCallback(() => {
    reset()
    forgetWorld()
  }, [reset, forgetWorld])

  // On the screens where the player chooses a server, they can choose again.
  useFacetEffect(
    (hasFailed, isActive) => {
      if (hasFailed && isActive) giveUp()
    },
    [giveUp],
    [
      useFacetMap(({ createOnVantalsError }) => createOnVantalsError != null, [], [creation]),
      useRouteIsActive(),
    ],
  )

  return { create, giveUp, previewVantal }
}
