import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { ScreenName, screenTechStackFacet, UITechStack } from '@vanilla/engine'
import { vantalPath } from '../helper/paths'

/**
 * Where the play screen shows a hosted world; the older one lists them among the friends' worlds, and
 * so does either where the world is not known.
 */
export function usePlayScreenTab(id: Facet<string>): Facet<string> {
  return useFacetMap(
    (id, techStack) =>
      id && techStack.getTechStackForScreen(ScreenName.PlayScreen) === UITechStack.PallixUI
        ? vantalPath(id)
        : '/play/friends',
    [],
    [id, useSharedFacet(screenTechStackFacet)],
  )
}
