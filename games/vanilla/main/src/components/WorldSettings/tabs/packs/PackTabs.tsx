import { FocusGroup, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { OverrideRouteIsActive, useRouteIsActive, useRouteParams } from '@pallix/router'
import { DisplayedProvider, useWindowBreakpoint } from '@pallix/scaling'
import { TabBar } from '@pallix/ui'
import { useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useCallback, useMemo, useRef, type ReactNode } from 'react'
import { useIsTabActive } from '../../../../hooks'
import { useReplaceTab } from '../../useReplaceTab'
import styles from './packs.module.css'

/** The tabs inside a tab of packs: what the world uses, and what it could use. */
export type PackTabName = 'active' | 'available'

/** The last part of a settings path. Here it names one of the two. */
interface PackTabParams {
  tab?: string
  worldTemplateId?: string
}

export interface PackTabsProps {
  gamepadAliasNamespace: string
  /** The tab's name in the path. */
  path: 'resource-packs' | 'behavior-packs'
  narrationTitle: string
}

export function PackTabs({ gamepadAliasNamespace, path, narrationTitle }: PackTabsProps) {
  const { t } = useLocalization('PackTabs')
  const params = useRouteParams<PackTabParams>()
  const setFocusedId = useSetFocusedId()
  const replaceTab = useReplaceTab()
  const tabs = useMemo(
    () => [
      { label: t('.activeTabButtonLabel'), value: 'active' },
      { label: t('.availableTabButtonLabel'), value: 'available' },
    ],
    [t],
  )
  const open = useCallback(
    (value: string) => {
      setFocusedId(TabBar.getFocusAlias(gamepadAliasNamespace, value))
      replaceTab(path, value === 'active' ? 'active' : 'available')
    },
    [setFocusedId, gamepadAliasNamespace, replaceTab, path],
  )
  const breakpoint = useWindowBreakpoint()
  return (
    <div className={clsx(styles.tabs, styles[breakpoint])}>
      <TabBar
        tabs={tabs}
        value={useFacetMap(({ worldTemplateId }) => worldTemplateId ?? '', [], [params])}
        onChange={open}
        gamepadAliasNamespace={gamepadAliasNamespace}
        isActive={useRouteIsActive()}
        narrationTitle={narrationTitle}
        // The tabs of other packs may be there as well, out of sight.
        enableGamepadShortcuts={useFacetMap(({ tab }) => tab === path, [path], [params])}
      />
    </div>
  )
}

export interface PackTabWrapperProps {
  filter: PackTabName
  children: ReactNode
}

/** What one of the two shows. It is made when the player first opens it, and then only hidden. */
export function PackTabWrapper({ children, filter }: PackTabWrapperProps) {
  const isVisible = useFacetMap(
    ({ worldTemplateId }) => worldTemplateId === filter,
    [filter],
    [useRouteParams<PackTabParams>()],
  )
  const isActive = useIsTabActive(isVisible)
  const isHidden = useFacetMap((isVisible) => !isVisible, [], [isVisible])
  const breakpoint = useWindowBreakpoint()
  const className = useFacetMap(
    (isHidden) => clsx(styles.list, styles[breakpoint], isHidden && styles.hidden),
    [breakpoint],
    [isHidden],
  )
  const isShown = useFacetUnwrap(isVisible) === true
  const isMounted = useRef(false)
  isMounted.current ||= isShown
  if (!isMounted.current) return null
  return (
    <OverrideRouteIsActive value={isActive}>
      <FocusGroup disabled={isHidden}>
        <fast-div className={className}>
          <DisplayedProvider value={isVisible}>{children}</DisplayedProvider>
        </fast-div>
      </FocusGroup>
    </OverrideRouteIsActive>
  )
}
