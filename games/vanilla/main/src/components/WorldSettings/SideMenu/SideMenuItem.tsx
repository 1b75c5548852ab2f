import { useRouteParams } from '@pallix/router'
import { SideMenu } from '@pallix/ui'
import {
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetRef,
  type Facet,
  type NoValue,
} from '@pallix/vessa'
import { useLocalization, type WorldPacksData } from '@vanilla/engine'
import { IllustrativeMenuIcon } from '../../IllustrativeMenuIcon'
import type { WorldSettingsTab } from '../constants'
import { useReplaceTab } from '../useReplaceTab'
import type { SettingsMenuItem } from './menuItems'

export interface SideMenuItemProps {
  item: Facet<SettingsMenuItem>
  worldPacks: Facet<WorldPacksData>
}

/** Opens a tab. Tabs take each other's place in the history: back leads out of the settings. */
export function SideMenuItem({ item, worldPacks }: SideMenuItemProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  const replaceTab = useReplaceTab()
  const image = useFacetMap(({ image }) => image, [], [item])
  const value = useFacetMap(({ value }) => value, [], [item])
  // Players never see the tab of the developers, and the game has no translation of its name.
  const label = useFacetMap(
    ({ label, value }) => (value === 'debug' ? 'Debug' : t(label)),
    [t],
    [item],
  )
  const isSelected = useFacetMap(
    ({ tab }, value) => tab === value,
    [],
    [useRouteParams<{ tab?: string }>(), value],
  )
  const packs = useFacetRef(worldPacks)
  const open = useFacetCallback(
    (isSelected) => (tab: WorldSettingsTab) => {
      if (!isSelected) replaceTab(tab, filterPackTab(tab, packs.current))
    },
    [replaceTab, packs],
    [isSelected],
  )
  return (
    <SideMenu.ListItem
      value={value}
      selected={isSelected}
      onSelect={open}
      narrationText={label}
      inputLegend={t('.inputLegendSelect')}
    >
      <SideMenu.ItemCell>
        <IllustrativeMenuIcon iconSrc={image} selected={isSelected} />
      </SideMenu.ItemCell>
      <SideMenu.ItemName>{label}</SideMenu.ItemName>
    </SideMenu.ListItem>
  )
}

/**
 * Packs have two tabs of their own; the menu opens the one that has something to show. The game may
 * still be looking for them.
 */
function filterPackTab(tab: WorldSettingsTab, packs: WorldPacksData | NoValue) {
  if (packs === NO_VALUE) return tab.endsWith('-packs') ? 'active' : undefined
  if (tab === 'resource-packs') return packs.activeTexturePacks.length ? 'active' : 'available'
  if (tab === 'behavior-packs') return packs.activeBehaviorPacks.length ? 'active' : 'available'
  return undefined
}
