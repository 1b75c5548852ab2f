import { slice } from '@pallix/gameface-hacks'
import { useRouteParams } from '@pallix/router'
import { createFacet, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  vantalsListSharedFacet,
  type VantalsListEntry,
  type VantalsListFacet,
  type VantalWorld,
} from '@vanilla/engine'
import { sortBy } from 'es-toolkit'

export interface VantalProps {
  vantal: Facet<VantalsListEntry>
}

export interface VantalDetailsProps extends VantalProps {
  /** The player wants to end their membership. */
  onLeave: (vantal: VantalWorld) => void
}

export type VantalWarningState = 'expired' | 'closed' | 'full' | 'no-warning'

/** What keeps players out, the first that holds. Owners always find room. */
export function getVantalWarningState({ isOwner, world }: VantalsListEntry): VantalWarningState {
  if (world.expired) return 'expired'
  if (world.closed) return 'closed'
  return world.full && !isOwner ? 'full' : 'no-warning'
}

export const countPlayersOnline = ({ world }: VantalsListEntry) =>
  slice(world.players).filter(({ isOnline }) => isOnline).length

/** The player's own ones and those of others, each with the usable and the lively ones first. */
export function getVantalsSideMenuCategories({ vantals }: Pick<VantalsListFacet, 'vantals'>) {
  const sorted = sortBy(slice(vantals), [
    ({ world }) => world.expired,
    ({ world }) => world.closed,
    (vantal) => countPlayersOnline(vantal) === 0,
  ])
  return {
    ownedVantals: sorted.filter(({ isOwner }) => isOwner),
    joinedVantals: sorted.filter(({ isOwner }) => !isOwner),
  }
}

interface PlayRouteParams {
  tab?: string
  id?: string
}

export const usePlayRouteParams = () => useRouteParams<PlayRouteParams>()

const findVantal = ({ vantals }: VantalsListFacet, { id }: PlayRouteParams) =>
  slice(vantals).find(({ world }) => String(world.id) === id)

/** The one that the path names. */
export function useSelectedVantal(): Facet<VantalsListEntry | undefined> {
  return useFacetMap(findVantal, [], [useSharedFacet(vantalsListSharedFacet), usePlayRouteParams()])
}

/**
 * The one that the player has last asked to leave. The list may drop it before the game has told how
 * it went, and the screen may be a new one by then.
 */
export const leavingVantal = createFacet({ initialValue: { id: '', name: '' } })

/** True while the path names none, as after a change of tabs, or one that the player has left. */
export function useIsNoneSelected(): Facet<boolean> {
  return useFacetMap(
    (list, params, leaving) =>
      params.id === undefined || (params.id === leaving.id && !findVantal(list, params)),
    [],
    [useSharedFacet(vantalsListSharedFacet), usePlayRouteParams(), leavingVantal],
  )
}
