import { useFacetState } from '@pallix/vessa'
import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { useMemo } from 'react'
import {
  useEditLocalWorldWithPrerequisites,
  useJoinLanWorldCallback,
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
  const [lanWorldId, setLanWorldId] = useFacetState('')
  const joinLanWorld = useJoinLanWorldCallback(lanWorldId)
  return useMemo(
    () => ({
      play,
      edit,
      join({ id }) {
        setLanWorldId(id)
        joinLanWorld()
      },
    }),
    [play, edit, setLanWorldId, joinLanWorld],
  )
}
