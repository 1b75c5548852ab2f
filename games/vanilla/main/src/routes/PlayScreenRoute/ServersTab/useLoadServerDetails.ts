import { some } from '@pallix/gameface-hacks'
import { useRouteParams } from '@pallix/router'
import { useIsDisplayed } from '@pallix/scaling'
import {
  NO_VALUE,
  strictShallowObjectEqualityCheck,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetMemo,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  externalServerWorldListFacet,
  networkWorldDetailsSharedFacet,
  NetworkWorldType,
  thirdPartyWorldListFacet,
} from '@vanilla/engine'
import { useRef, type RefObject } from 'react'
import { networkWorldTypeToTabName, PlayScreenTabs } from '../../../helper/playScreen'

const EXTERNAL = networkWorldTypeToTabName(NetworkWorldType.External)

/**
 * Has the game load the details of the server in the path, or else of the first featured one.
 *
 * The game holds the details of one server, and for a while still those of the last: returns whether
 * the right ones are still to come.
 */
export function useLoadServerDetails(detailsRef: RefObject<HTMLElement>): Facet<boolean> {
  const details = useSharedFacet(networkWorldDetailsSharedFacet)
  // Behind another tab the path names something else.
  const params = useFacetMap(
    (params) => (params.tab === PlayScreenTabs.Servers ? params : NO_VALUE),
    [],
    [useRouteParams<{ tab: string; id?: string; type?: string }>()],
  )
  const server = useFacetMemo(
    (firstFeaturedId, id, isExternal, { externalServerWorlds }) => {
      const isGone = isExternal && !some(externalServerWorlds, (server) => server.id === id)
      if (!id || isGone) return { id: firstFeaturedId, type: NetworkWorldType.ThirdParty }
      return { id, type: isExternal ? NetworkWorldType.External : NetworkWorldType.ThirdParty }
    },
    [],
    [
      useFacetMap(
        ({ thirdPartyWorlds }) => thirdPartyWorlds?.[0]?.id ?? '',
        [],
        [useSharedFacet(thirdPartyWorldListFacet)],
      ),
      useFacetMap(({ id = '' }) => id, [], [params]),
      useFacetMap(({ type }) => type === EXTERNAL, [], [params]),
      useSharedFacet(externalServerWorldListFacet),
    ],
    // The game may send its lists after each look at a server.
    strictShallowObjectEqualityCheck,
  )
  const load = useFacetCallback(
    (details) => (id: string, type: NetworkWorldType) => {
      details.loadNetworkWorldDetails(id, type)
      if (detailsRef.current) detailsRef.current.scrollTop = 0
    },
    [detailsRef],
    [details],
  )
  const loaded = useRef<unknown>(null)
  useFacetEffect(
    (server, isDisplayed) => {
      // The warning before a join lies over this screen, and is about the server that shows.
      if (!isDisplayed || loaded.current === server) return
      loaded.current = server
      load(server.id, server.type)
    },
    [load],
    // Nothing can be asked of details that have not answered yet.
    [server, useIsDisplayed(), useFacetMap(() => true, [], [details])],
  )

  return useFacetMap(
    ({ hasLoadedDetails, networkDetails }, { id, type }) =>
      !hasLoadedDetails || networkDetails.id !== id || networkDetails.type !== type,
    [],
    [details, server],
  )
}
