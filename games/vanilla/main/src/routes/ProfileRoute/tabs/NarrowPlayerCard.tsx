import { useRouteParams } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import type { PlayerProfileEntry } from '@vanilla/engine'
import { useLoadedData } from '../../../hooks'
import { PlayerCard } from '../PlayerCard'

export interface NarrowPlayerCardProps {
  profileFacet: Facet<PlayerProfileEntry>
  /** The tab that it stands in. Focus finds the card by names that only one card may bear. */
  tab?: string
}

/** Heads what shows in a narrow window, which has no column for the card. */
export function NarrowPlayerCard({ profileFacet, tab }: NarrowPlayerCardProps) {
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const isShown = useFacetMap(
    (params, { loaded }) => loaded && (tab === undefined || params.tab === tab),
    [tab],
    [useRouteParams<{ tab?: string }>(), profileFacet],
  )
  const player = useLoadedData(profileFacet)
  return isNarrow ? (
    <Mount when={isShown}>
      <PlayerCard playerFacet={player} />
      <Spacing size={2} />
    </Mount>
  ) : null
}
