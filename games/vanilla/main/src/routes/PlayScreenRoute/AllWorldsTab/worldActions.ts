import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { useMemo, useRef } from 'react'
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
  const isBusy = useRef(false)
  return useMemo(() => {
    /** Playing and editing exclude each other, as both lead away from here. */
    const alone = (act: (world: LocalWorld) => Promise<void>) => async (world: LocalWorld) => {
      if (isBusy.current) return
      isBusy.current = true
      await act(world).finally(() => (isBusy.current = false))
    }
    return {
      play: alone(play),
      edit: alone(edit),
      // A join that does not answer holds up nothing, but it takes nobody out of a world that opens.
      join: ({ id }) => {
        if (!isBusy.current) void join(id)
      },
    }
  }, [play, edit, join])
}
