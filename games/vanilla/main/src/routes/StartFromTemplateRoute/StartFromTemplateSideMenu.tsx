/*
 * Draws the list of tabs and moves between them by changing the route. The number of owned
 * templates goes into one of the labels, so the menu shows as loading until that list is there.
 * Which entry is selected is not kept here: choosing one replaces the path, and the tab parameter
 * of the new path then marks the entry.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { SideMenu, type SideMenuItemProps } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetUnwrap, useSharedFacet, type Facet } from '@pallix/vessa'
import { ownedWorldTemplateListFacet } from '@vanilla/engine'
import { MinimalistDesignPreview } from '@vanilla/ui'
import { useCallback } from 'react'
import { startFromTemplatePath } from '../../helper/paths'
import { StartFromTemplateTabValues } from '../../helper/playScreen'
import styles from './StartFromTemplateRoute.module.css'

interface MenuEntry {
  label: string
  value: StartFromTemplateTabValues
}

const { Trovel, Featured, OwnedByMe } = StartFromTemplateTabValues

/** The tabs, and a way to say what one thinks of them. */
export function StartFromTemplateSideMenu() {
  const { t } = useLocalization('StartFromTemplateRoute.SideMenu')
  const owned = useSharedFacet(ownedWorldTemplateListFacet)
  // Maps to true whatever the list holds, so the component renders again when the list arrives and
  // not for each later change in it.
  const hasArrived = useFacetUnwrap(useFacetMap(() => true, [], [owned])) === true
  // Follows the owned list: three templates pass "3" to the last label, and an empty list passes
  // "0".
  const items = useFacetMap(
    ({ ownedTemplateWorldList }): MenuEntry[] => [
      { value: Trovel, label: t('.trovel') },
      { value: Featured, label: t('.featured') },
      { value: OwnedByMe, label: t('.ownedByMe', [String(ownedTemplateWorldList.length)]) },
    ],
    [t],
    [owned],
  )
  return (
    <>
      <Spacing size={2} />
      <SideMenu loading={!hasArrived} spacingAroundSideMenu={false} hideInputLegendSpace>
        <SideMenu.ItemList items={items} renderItem={renderItem} />
        <Spacing size={4} />
        <div className={styles.feedback}>
          <MinimalistDesignPreview tab="template" borderless transparent />
        </div>
      </SideMenu>
    </>
  )
}

/**
 * Stands outside the component, so the list gets the same function at every render.
 */
const renderItem = ({ item }: SideMenuItemProps<MenuEntry>) => <SideMenuItem item={item} />

/** Shows a tab. Tabs take each other's place in the history: back leaves the screen. */
function SideMenuItem({ item }: { item: Facet<MenuEntry> }) {
  const { t } = useLocalization('StartFromTemplateRoute.SideMenu')
  const { replace } = useRouterAPI()
  const label = useFacetMap(({ label }) => label, [], [item])
  // The value that goes into the path here is compared with the tab parameter below. If the path
  // carried anything else, no entry would be marked as selected.
  const open = useCallback(
    (tab: StartFromTemplateTabValues) => replace(startFromTemplatePath(tab)),
    [replace],
  )
  return (
    <SideMenu.ListItem
      value={useFacetMap(({ value }) => value, [], [item])}
      selected={useFacetMap(
        ({ tab }, { value }) => tab === value,
        [],
        [useRouteParams<{ tab?: string }>(), item],
      )}
      onSelect={open}
      narrationText={label}
      inputLegend={t('.inputLegend')}
    >
      <SideMenu.ItemName>{label}</SideMenu.ItemName>
    </SideMenu.ListItem>
  )
}
