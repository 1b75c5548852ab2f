/*
 * Assembles the tab for resource packs. A provider hands the pack type, the gamepad aliases and
 * the props to everything below it; inside come the switch for shared packs, the tab bar and one
 * panel for each filter. The panels read their data through usePackTab, so they have to stay under
 * the provider.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { TabBar } from '@pallix/ui'
import { PackType, useLocalization } from '@vanilla/engine'
import type { PackTabProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import { PackTabProvider, PackTabs, PackTabWrapper, type PackListGamepadAliases } from '../packs'
import { ActiveTab, EMPTY_LOCAL_ACTIVE_PACKS_ALIAS } from './ActiveTab'
import {
  AvailableTab,
  EMPTY_AVAILABLE_PACKS_ALIAS,
  EMPTY_VANTALS_PLUS_PACKS_ALIAS,
} from './AvailableTab'
import { SharedPacksSwitch } from './SharedPacksSwitch'

/**
 * Goes into the aliases computed here and into PackTabs below. With two different values, the
 * aliases would no longer match the bar.
 */
const ALIAS_NAMESPACE = 'cnw-rp'
/**
 * Serves two collections, since the subscription's packs are listed inside the available tab and
 * have no tab of their own.
 */
const AVAILABLE_RP_TAB_ALIAS = TabBar.getFocusAlias(ALIAS_NAMESPACE, 'available')

const packsGamepadAliases: PackListGamepadAliases = {
  active: {
    tabsAlias: TabBar.getFocusAlias(ALIAS_NAMESPACE, 'active'),
    emptyStateMessageAlias: EMPTY_LOCAL_ACTIVE_PACKS_ALIAS,
  },
  available: {
    tabsAlias: AVAILABLE_RP_TAB_ALIAS,
    emptyStateMessageAlias: EMPTY_AVAILABLE_PACKS_ALIAS,
  },
  vantals: {
    tabsAlias: AVAILABLE_RP_TAB_ALIAS,
    emptyStateMessageAlias: EMPTY_VANTALS_PLUS_PACKS_ALIAS,
  },
}

/** What the world looks and sounds like. */
export function ResourcePacksTab(props: PackTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  const title = t('.resourcePacksTabLabel')
  return (
    <PackTabProvider
      packType={PackType.Resource}
      packsGamepadAliases={packsGamepadAliases}
      props={props}
    >
      <WorldSettingsTabContainer {...props} nestedRoutes narrationText={title}>
        <DeferredMount>
          <SharedPacksSwitch />
        </DeferredMount>
        <DeferredMount>
          <PackTabs
            gamepadAliasNamespace={ALIAS_NAMESPACE}
            path="resource-packs"
            narrationTitle={title}
          />
        </DeferredMount>
        <PackTabWrapper filter="active">
          <ActiveTab />
        </PackTabWrapper>
        <PackTabWrapper filter="available">
          <AvailableTab />
        </PackTabWrapper>
      </WorldSettingsTabContainer>
    </PackTabProvider>
  )
}
