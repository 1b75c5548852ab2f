import type { ReactNode } from 'react'
import { Mount, useFacetMap, useSharedFacet, type SharedFacet } from '@pallix/vessa'

export interface MountWhileProps<T> {
  /** What the game tells. */
  game: SharedFacet<T>
  /** Whether it calls for the children. It looks at nothing else. */
  holds: (state: T) => boolean
  children: ReactNode
}

/** Mounts its children while the game is in a certain state. */
export function MountWhile<T>({ game, holds, children }: MountWhileProps<T>) {
  return <Mount when={useFacetMap(holds, [], [useSharedFacet(game)])}>{children}</Mount>
}
