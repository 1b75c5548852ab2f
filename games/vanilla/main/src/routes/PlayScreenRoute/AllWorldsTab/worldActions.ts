import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { networkWorldJoinerFacet, type LanServerWorld, type LocalWorld } from '@vanilla/engine'
import { useMemo } from 'react'
import {
  useEditLocalWorldWithPrerequisites,
  useStartLocalWorldWithPrerequisites,
} from '../../../hooks'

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
  const play = useStartLocalWorldWithPrerequisites()
  const edit = useEditLocalWorldWithPrerequisites()
  const join = useFacetCallback(
    (joiner) =>
      ({ id }: LanServerWorld) =>
        joiner.joinLanServer(id),
    [],
    [useSharedFacet(networkWorldJoinerFacet)],
  )
  return useMemo(() => ({ play, edit, join }), [play, edit, join])
}
