/*
 * Draws the play screen's tab bar and keeps it in step with the route. The selected tab is never
 * stored here: it is read from the `tab` route parameter, and a change goes back out through
 * `replace`, so the route is the one source of truth. Labels are rebuilt from `tabDetails` when
 * the translation function or the world count changes. One focus namespace is shared by the bar,
 * the first-focus hook and the code that moves the focus after a change.
 */
import {
  isTouchscreenPlatform,
  isWindowsPlatform,
  useIsFocusInputGamepad,
} from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { TabBar } from '@pallix/ui'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useButtonTelemetry } from '@vanilla/ui'
import { useCallback } from 'react'
import { playScreenPath } from '../../helper/paths'
import { PlayScreenTabs, SCREEN_ANALYTICS_ID } from '../../helper/playScreen'
import { useFirstTabAlias } from '../../hooks'
import { TabBarTelemetryEventNames, tabDetails } from './tabDetails'
import { useCountAllWorlds, useLanServerWorlds, useLocalWorlds } from './worldLists'

/**
 * The bar receives this as `gamepadAliasNamespace`, and both focus lookups use it too. If one of
 * them used another string, its alias would no longer match those of the bar.
 */
const FOCUS_ALIAS_NAMESPACE = 'play-screen'

/**
 * `||` rather than `??`, so a parameter that is there but empty falls back to the All tab just as
 * a missing one does.
 */
const useSelectedTab = () =>
  useFacetMap(({ tab }) => tab || PlayScreenTabs.All, [], [useRouteParams<{ tab?: string }>()])

export const useFirstFocus = () => useFirstTabAlias(FOCUS_ALIAS_NAMESPACE, PlayScreenTabs.All)

export interface TabsProps {
  /** Takes the bumpers away from the tabs. */
  disableShortcuts: Facet<boolean>
}

export function Tabs({ disableShortcuts }: TabsProps) {
  const { t } = useLocalization('PlayScreen')
  const { replace } = useRouterAPI()
  const setFocusedId = useSetFocusedId()
  const reportButton = useButtonTelemetry()

  const selected = useSelectedTab()
  const count = useCountAllWorlds(useLocalWorlds().data, useLanServerWorlds())
  // The keys of `tabDetails` become the tab values, so their order is the order handed to the bar,
  // and the same strings index the telemetry names and come back in `changeTab`.
  const tabs = useFacetMap(
    (count) =>
      Object.entries(tabDetails).map(([value, { name, icons }]) => ({
        value,
        label: name(t, count),
        icons,
      })),
    [t],
    [count],
  )

  const changeTab = useCallback(
    (tab: string) => {
      reportButton({ button: TabBarTelemetryEventNames[tab], screen: SCREEN_ANALYTICS_ID })
      // Going back leaves the play screen from any tab.
      replace(playScreenPath(tab as PlayScreenTabs))
      setFocusedId(TabBar.getFocusAlias(FOCUS_ALIAS_NAMESPACE, tab))
    },
    [reportButton, replace, setFocusedId],
  )
  return (
    <TabBar
      tabs={tabs}
      value={selected}
      onChange={changeTab}
      gamepadAliasNamespace={FOCUS_ALIAS_NAMESPACE}
      isActive={useRouteIsActive()}
      narrationTitle={useNarrationTitle()}
      enableGamepadShortcuts={useFacetMap((isDisabled) => !isDisabled, [], [disableShortcuts])}
    />
  )
}

/** Says how to open the friends drawer, where the player can't know from the gamepad's legend. */
function useNarrationTitle() {
  const { t } = useLocalization('PlayScreen')
  // Windows is tested first, and only without a gamepad in use. A Windows device played with a
  // gamepad falls through to the touchscreen test, so it can still get the mobile wording.
  return useFacetMap(
    ({ platform, inputMethods }, isGamepad) => {
      const title = t('.narration.title')
      if (isWindowsPlatform(platform) && !isGamepad) {
        return [title, t('.friendsDrawerShortcut', ['Y'])].join(NARRATION_SEPARATOR)
      }
      return isTouchscreenPlatform(inputMethods)
        ? [title, t('.mobileFriendsDrawerNarration')].join(NARRATION_SEPARATOR)
        : ''
    },
    [t],
    [useSharedFacet(deviceInformationFacet), useIsFocusInputGamepad()],
  )
}
