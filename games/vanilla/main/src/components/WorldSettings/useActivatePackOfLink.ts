import { useRouteIsActive, useRouteQuery } from '@pallix/router'
import { useFacetEffect, useFacetMap, type Facet } from '@pallix/vessa'
import { useRef } from 'react'

/**
 * A link to the settings of a world can name a pack to begin with. It is activated as soon as the
 * packs are there, and once: the player may have removed it since.
 */
export function useActivatePackOfLink(
  activate: (packId: string) => void,
  arePacksThere: Facet<boolean>,
) {
  const activated = useRef(new Set<string>()).current
  useFacetEffect(
    (isActive, areThere, packId) => {
      // The query is that of the screen in front, which may be another one.
      if (!isActive || !areThere || packId === null || activated.has(packId)) return
      activated.add(packId)
      activate(packId)
    },
    [activate, activated],
    [
      useRouteIsActive(),
      arePacksThere,
      useFacetMap((query) => query.get('packid'), [], [useRouteQuery()]),
    ],
  )
}
