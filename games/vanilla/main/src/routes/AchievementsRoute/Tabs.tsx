/*
 * Shows the tab bar of the achievements screen and keeps its selection in the route instead of in
 * local state. A change rewrites the path, and the new route parameters then come back as the
 * selected value.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { TabBar } from '@pallix/ui'
import { useFacetMap } from '@pallix/vessa'
import { useCallback, useMemo } from 'react'

const ALL = 'all'

export function Tabs() {
  const { t } = useLocalization('Achievements')
  const { replace } = useRouterAPI()
  // A path without a tab selects 'all'. With /achievements/locked the parameter is 'locked', which
  // has to equal one of the values below to mark a tab.
  const selected = useFacetMap(({ tab }) => tab || ALL, [], [useRouteParams<{ tab?: string }>()])
  const tabs = useMemo(
    () => [
      { value: ALL, label: t('.all') },
      { value: 'locked', label: t('.locked') },
      { value: 'completed', label: t('.completed') },
    ],
    [t],
  )
  // All achievements have the path without a tab.
  const changeTab = useCallback(
    (tab: string) => replace(`/achievements/${tab === ALL ? '' : tab}`),
    [replace],
  )
  return (
    <TabBar
      tabs={tabs}
      value={selected}
      onChange={changeTab}
      gamepadAliasNamespace="achievement-screen"
      isActive={useRouteIsActive()}
      narrationTitle={t('.narration.title')}
      enableGamepadShortcuts
    />
  )
}
