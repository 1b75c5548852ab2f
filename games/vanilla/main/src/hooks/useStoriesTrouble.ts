import { useFacetMap, type Facet } from '@pallix/vessa'
import type { FetchStatus } from '@vanilla/engine'
import { hasFetchFailed } from '../helper/storiesStatus'
import { useIsOnline } from './useIsOnline'

/** Why a part of the stories has nothing to show, by how its request has ended. */
export const useStoriesTrouble = (
  status: Facet<FetchStatus>,
): Facet<'offline' | 'failed' | 'none'> =>
  useFacetMap(
    (isOnline, status) => {
      if (!isOnline) return 'offline'
      return hasFetchFailed(status) ? 'failed' : 'none'
    },
    [],
    [useIsOnline(), status],
  )
