import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import {
  networkWorldJoinerFacet,
  worldStartupFacet,
  type LanServerWorld,
  type LocalWorld,
} from '@vanilla/engine'
import { useCallback, useMemo } from 'react'
import { editWorldPath } from '../../../helper/paths'

/**
 * What can be done with a world. The functions are the tab's and the same for all worlds, so that
 * what they have begun goes on when list and grid change places.
 */
export interface WorldActions {
  play: (world: LocalWorld) => void
  edit: (world: LocalWorld) => void
  join: (world: LanServerWorld) => void
}

export function useWorldActions(): WorldActions {
  const { push } = useRouterAPI()
  const play = useFacetCallback(
    (startup) =>
      ({ id }: LocalWorld) =>
        startup.startLocalWorld(id),
    [],
    [useSharedFacet(worldStartupFacet)],
  )
  const edit = useCallback(({ id }: LocalWorld) => push(editWorldPath(id)), [push])
  const join = useFacetCallback(
    (joiner) =>
      ({ id }: LanServerWorld) =>
        joiner.joinLanServer(id),
    [],
    [useSharedFacet(networkWorldJoinerFacet)],
  )
  return useMemo(() => ({ play, edit, join }), [play, edit, join])
}
