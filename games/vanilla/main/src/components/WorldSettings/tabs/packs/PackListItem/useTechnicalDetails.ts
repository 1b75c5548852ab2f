/*
 * Gives a press handler that reports the press, then pushes the route built from the pack's
 * content id.
 */
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, type Facet } from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import { useReportPress } from '@vanilla/ui'
import { manifestValidationPath } from '../../../../../helper/paths'

/** Opens the game's page about the files of a pack. */
export function useTechnicalDetails(pack: Facet<ResourcePack>) {
  const { push } = useRouterAPI()
  const reportPress = useReportPress()
  // The id comes from the pack facet, so a changed pack needs no new render to lead to its own
  // page.
  return useFacetCallback(
    ({ contentId }) =>
      () => {
        reportPress('Resource_Pack_Pack_Manifest_Button_PallixUI')
        push(manifestValidationPath(contentId))
      },
    [push, reportPress],
    [pack],
  )
}
