import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet, type Facet } from '@pallix/vessa'
import { telemetryFacet, type ResourcePack } from '@vanilla/engine'
import { manifestValidationPath } from '../../../../../helper/paths'

/** Opens the game's page about the files of a pack. */
export function useTechnicalDetails(pack: Facet<ResourcePack>) {
  const { push } = useRouterAPI()
  return useFacetCallback(
    ({ contentId }, telemetry) =>
      () => {
        telemetry.fireEventButtonPressed('Resource_Pack_Pack_Manifest_Button_PallixUI', {})
        push(manifestValidationPath(contentId))
      },
    [push],
    [pack, useSharedFacet(telemetryFacet)],
  )
}
