import { VRMode, vrModeSharedFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'

/** Whether a screen darkens the world: in full VR the game does that itself. */
export const useShouldShowOverlay = (): Facet<boolean> =>
  useFacetMap(({ mode }) => mode !== VRMode.VRFull3DWorld, [], [useSharedFacet(vrModeSharedFacet)])
