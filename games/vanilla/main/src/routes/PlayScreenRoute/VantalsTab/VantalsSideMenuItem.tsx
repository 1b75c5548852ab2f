/*
 * Renders one row of the server list and handles its selection. Each part of the row is a facet
 * derived from the entry passed in. Selection goes in a circle: picking a row writes its id to the
 * path, and each row compares the id in the path with its own to know whether it is highlighted.
 * The warning state of the server shows as a tag and also goes into the narration.
 */
import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { SideMenu, Tag } from '@pallix/ui'
import { Icon, IconPlayerOnline } from '@pallix/ui-icons'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import type { VantalsListEntry } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { vantalPath } from '../../../helper/paths'
import {
  countPlayersOnline,
  getVantalWarningState,
  usePlayRouteParams,
  type VantalProps,
} from './vantals'

/**
 * Exported for the buttons of the side menu, so that their reports and those of the rows name the
 * same screen.
 */
export const SCREEN_ANALYTICS_ID = 'VantalsTabList'

/** One hosted server in the menu: who is there, its name, and what keeps players out. */
export function VantalsSideMenuItem({ vantal }: VantalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab.sideMenu')
  const { replace } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  // The id in the path is a string, so the world's id must become one too; otherwise the strict
  // comparison for isSelected would not match.
  const id = useFacetMap(({ world }) => String(world.id), [], [vantal])
  const name = useFacetMap(({ world }) => world.vantalName, [], [vantal])
  const selectedId = useFacetMap(({ id }) => id, [], [usePlayRouteParams()])
  const isSelected = useFacetMap((id, selectedId) => id === selectedId, [], [id, selectedId])
  const isAnybodyOnline = useFacetMap((vantal) => countPlayersOnline(vantal) > 0, [], [vantal])
  // Reads selectedId at the time of the call, so the callback can stay the same when another row
  // is chosen.
  const select = useCallback(
    (vantalId: string) => {
      // Picking the row that is already chosen neither reports nor navigates.
      if (selectedId.get() === vantalId) return
      reportButton({ screen: SCREEN_ANALYTICS_ID, button: 'SelectVantal', details: { vantalId } })
      replace(vantalPath(vantalId))
    },
    [selectedId, reportButton, replace],
  )
  return (
    <SideMenu.ListItem
      value={id}
      selected={isSelected}
      onSelect={select}
      inputLegend={t('.inputLegend')}
      narrationText={name}
      narrationSuffix={useNarrationSuffix(vantal)}
    >
      <SideMenu.ItemCell>
        <Mount when={isAnybodyOnline}>
          <IconPlayerOnline />
        </Mount>
        <Mount when={isAnybodyOnline} condition={false}>
          <Icon.Player role="neutral50" width={24} height={24} />
        </Mount>
      </SideMenu.ItemCell>
      <SideMenu.ItemName>{name}</SideMenu.ItemName>
      <WarningTag vantal={vantal} />
    </SideMenu.ListItem>
  )
}

/** What is wrong, or else who is there. That a server is full is heard in its details. */
function useNarrationSuffix(vantal: Facet<VantalsListEntry>) {
  const { t } = useLocalization('PlayScreen.vantalsTab.sideMenu')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.sideMenu.narration')
  return useFacetMap(
    (vantal) => {
      // A warning hides the count: an expired server with 2 players online is narrated as expired
      // only. A full one falls through to the count, where 1 takes the singular text, 3 takes the
      // plural with its number, and 0 adds nothing.
      const warning = getVantalWarningState(vantal)
      if (warning === 'expired') return t('.expired')
      if (warning === 'closed') return t('.closed')
      const count = countPlayersOnline(vantal)
      if (count === 0) return ''
      return narrate(count === 1 ? '.onePlayerOnline' : '.playersOnlineAmount', [String(count)])
    },
    [t, narrate],
    [vantal],
  )
}

/**
 * The keys must match the states of getVantalWarningState. The state 'no-warning' has no entry,
 * and so it gets no tag.
 */
const warningTags = {
  expired: { role: 'destructiveTint', label: '.expired' },
  closed: { role: 'destructiveTint', label: '.closed' },
  full: { role: 'noticeTint', label: '.full' },
} as const

function WarningTag({ vantal }: VantalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab.sideMenu')
  const warning = useFacetMap(getVantalWarningState, [], [vantal])
  // One mount stands ready for each tag, and at most one shows, since the warning holds a single
  // state. The cast is needed because Object.entries widens the keys to string.
  return Object.entries(warningTags).map(([state, { role, label }]) => (
    <Mount key={state} when={warning} condition={state as keyof typeof warningTags}>
      <SideMenu.ItemCell margin="start">
        <Tag role={role}>{t(label)}</Tag>
      </SideMenu.ItemCell>
    </Mount>
  ))
}
