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
  const join = useJoinLanWorldCallback()
  return useMemo(
    () => ({
      play: (world) => void play(world),
      edit: (world) => void edit(world),
      join: ({ id }) => void join(id),
    }),
    [play, edit, join],
  )
}
