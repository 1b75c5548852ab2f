import { some } from '@pallix/gameface-hacks'
import { useRouteIsInBackground, useRouteParams, useRouterAPI } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetMemo,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import {
  externalServerWorldListFacet,
  networkWorldDetailsSharedFacet,
  NetworkWorldType,
  thirdPartyWorldListFacet,
} from '@vanilla/engine'
import { useCallback, useRef, type RefObject } from 'react'
import { serverPath } from '../../../helper/paths'
import { networkWorldTypeToTabName } from '../../../helper/playScreen'

const EXTERNAL = networkWorldTypeToTabName(NetworkWorldType.External)

/**
 * Has the game load the details of the server in the path, or else of the first featured one. They
 * are loaded again when the player's own servers change: the one that shows may have been edited.
 *
 * The game holds the details of one server, and for a while still those of the last. `isLoading` is
 * true until they are the right ones, from the very press on another server.
 */
export function useLoadServerDetails(detailsRef: RefObject<HTMLElement>) {
  const { replace } = useRouterAPI()
  const details = useSharedFacet(networkWorldDetailsSharedFacet)
  const params = useRouteParams<{ id?: string; type?: string }>()
  const isCovered = useRouteIsInBackground()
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
    (server, isCovered) => {
      // The warning before a join lies over this screen, and is about the server that shows.
      if (isCovered || loaded.current === server) return
      loaded.current = server
      load(server.id, server.type)
    },
    [load],
    // Nothing can be asked of details that have not answered yet.
    [server, isCovered, useFacetMap(() => true, [], [details])],
  )

  // Where the chosen server has its place: the path itself changes only with the game's news.
  const [chosen, setChosen] = useFacetState('')
  useFacetEffect(
    (path) => setChosen(path),
    [setChosen],
    [useFacetMap(({ id, type }) => serverPath(id, type), [], [server]), isCovered],
  )
  const choose = useCallback(
    (id: string, type: NetworkWorldType) => {
      setChosen(serverPath(id, type))
      replace(serverPath(id, type))
    },
    [setChosen, replace],
  )
  const isLoading = useFacetMap(
    ({ hasLoadedDetails, networkDetails: { id, type } }, chosen) =>
      !hasLoadedDetails || serverPath(id, type) !== chosen,
    [],
    [details, chosen],
  )
  return { choose, isLoading }
}
