import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { ScreenName, screenTechStackFacet, UITechStack } from '@vanilla/engine'
import { vantalPath } from '../helper/paths'

/**
 * Where the play screen shows a hosted world, or the first one if this one is not known. The older play
 * screen lists them among the friends' worlds.
 */
export function usePlayScreenTab(id: Facet<string>): Facet<string> {
  return useFacetMap(
    (id, techStack) =>
      techStack.getTechStackForScreen(ScreenName.PlayScreen) === UITechStack.PallixUI
        ? vantalPath(id)
        : '/play/friends',
    [],
    [id, useSharedFacet(screenTechStackFacet)],
  )
}
