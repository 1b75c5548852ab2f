import { some } from '@pallix/gameface-hacks'
import { useRouteParams } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  externalServerWorldListFacet,
  networkWorldDetailsSharedFacet,
  NetworkWorldType,
  thirdPartyWorldListFacet,
} from '@vanilla/engine'
import type { RefObject } from 'react'
import { networkWorldTypeToTabName } from '../../../helper/playScreen'

const EXTERNAL = networkWorldTypeToTabName(NetworkWorldType.External)

/**
 * Has the game load the details of the server in the path, or else of the first featured one. They
 * are loaded again when the player's own servers change: the one that shows may have been edited.
 */
export function useLoadServerDetails(detailsRef: RefObject<HTMLElement>) {
  const details = useSharedFacet(networkWorldDetailsSharedFacet)
  const params = useRouteParams<{ id?: string; type?: string }>()
  const load = useFacetCallback(
    (details) => (id: string, type: NetworkWorldType) => {
      details.loadNetworkWorldDetails(id, type)
      if (detailsRef.current) detailsRef.current.scrollTop = 0
    },
    [detailsRef],
    [details],
  )
  useFacetEffect(
    (firstFeaturedId, id, isExternal, { externalServerWorlds }) => {
      const isGone = isExternal && !some(externalServerWorlds, (server) => server.id === id)
      if (!id || isGone) load(firstFeaturedId, NetworkWorldType.ThirdParty)
      else load(id, isExternal ? NetworkWorldType.External : NetworkWorldType.ThirdParty)
    },
    [load],
    [
      useFacetMap(
        ({ thirdPartyWorlds }) => thirdPartyWorlds?.[0]?.id ?? '',
        [],
        [useSharedFacet(thirdPartyWorldListFacet)],
      ),
      useFacetMap(({ id = '' }) => id, [], [params]),
      useFacetMap(({ type }) => type === EXTERNAL, [], [params]),
      useSharedFacet(externalServerWorldListFacet),
      // Nothing can be asked of details that have not answered yet.
      useFacetMap(() => true, [], [details]),
    ],
  )
}
