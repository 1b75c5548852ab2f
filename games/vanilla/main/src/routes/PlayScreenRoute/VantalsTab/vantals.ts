import { slice } from '@pallix/gameface-hacks'
import { useRouteParams } from '@pallix/router'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  vantalsListSharedFacet,
  type VantalsListEntry,
  type VantalsListFacet,
} from '@vanilla/engine'
import { sortBy } from 'es-toolkit'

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

/** The one that the path names. */
export function useSelectedVantal(): Facet<VantalsListEntry | undefined> {
  return useFacetMap(
    ({ vantals }, { id }) => slice(vantals).find(({ world }) => String(world.id) === id),
    [],
    [useSharedFacet(vantalsListSharedFacet), usePlayRouteParams()],
  )
}
