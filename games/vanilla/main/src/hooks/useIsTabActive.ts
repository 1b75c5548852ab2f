import { useRouteIsActive } from '@pallix/router'
import { useFacetMap, type Facet } from '@pallix/vessa'

/** A tab stays visible behind a screen that lies over its own, but only one in front is active. */
export const useIsTabActive = (isVisible: Facet<boolean>): Facet<boolean> =>
  useFacetMap(
    (isVisible, isRouteActive) => isVisible && isRouteActive,
    [],
    [isVisible, useRouteIsActive()],
  )
