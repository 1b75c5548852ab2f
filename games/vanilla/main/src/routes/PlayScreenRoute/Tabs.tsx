import {
  isTouchscreenPlatform,
  isWindowsPlatform,
  useIsFocusInputGamepad,
} from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { TabBar } from '@pallix/ui'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useButtonTelemetry } from '@vanilla/ui'
import { useCallback } from 'react'
import { IllustrativeMenuIcon } from '../../components/IllustrativeMenuIcon'
import { playScreenPath } from '../../helper/paths'
import { PlayScreenTabs, SCREEN_ANALYTICS_ID } from '../../helper/playScreen'
import { useFirstTabAlias } from '../../hooks'
import serverIcon from '../../images/play/UI_Menu_ServerTab.png'
import vantalsIcon from '../../images/play/UI_Menu_VantalsTab.png'
import { WORLD_ICON } from './worldIcon'
import { useCountAllWorlds, useLanServerWorlds, useLocalWorlds } from './worldLists'

const FOCUS_ALIAS_NAMESPACE = 'play-screen'

const TabBarTelemetryEventNames: Record<string, string> = {
  [PlayScreenTabs.All]: 'AllWorldsTab',
  [PlayScreenTabs.Vantals]: 'VantalsTab',
  [PlayScreenTabs.Servers]: 'ServersTab',
} satisfies Record<PlayScreenTabs, string>

const iconsOf = (picture: string) => ({
  selected: <IllustrativeMenuIcon iconSrc={picture} selected />,
  unselected: <IllustrativeMenuIcon iconSrc={picture} selected={false} />,
})
const icons = {
  all: iconsOf(WORLD_ICON),
  vantals: iconsOf(vantalsIcon),
  servers: iconsOf(serverIcon),
}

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
  const tabs = useFacetMap(
    (count) => [
      { value: PlayScreenTabs.All, label: t('.allWorlds', [String(count)]), icons: icons.all },
      { value: PlayScreenTabs.Vantals, label: t('.vantals'), icons: icons.vantals },
      { value: PlayScreenTabs.Servers, label: t('.servers'), icons: icons.servers },
    ],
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
      narrationTitle={useNarrationTitle()}
      enableGamepadShortcuts={useFacetMap((isDisabled) => !isDisabled, [], [disableShortcuts])}
    />
  )
}

/** Says how to open the friends drawer, where the player can't know from the gamepad's legend. */
function useNarrationTitle() {
  const { t } = useLocalization('PlayScreen')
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
