import type { ReactNode } from 'react'
import { DeferredMountProvider } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import {
  GlassPane,
  NavigationBarLayout,
  Typography,
  type NavigationBarLayoutProps,
} from '@pallix/ui'
import { useFacetMap, useFacetUnwrap, usePropMap, type Facet, type FacetProp } from '@pallix/vessa'
import type { DebugTool } from '../drawerSlots'
import { MaybeDebugDrawer, MaybeFriendsDrawer, useHasDebugDrawer } from './drawers'
import { FriendsButton } from './FriendsButton'

export interface VanillaScreenLayoutProps extends Pick<
  NavigationBarLayoutProps,
  'isContentComplete'
> {
  /** Stands in the bar, and is what the screen says first. */
  title: FacetProp<string>
  /** The screen's content. */
  children: (state: ScreenState) => ReactNode
  /** What the back button and B do, in place of going back in the history. */
  onBack?: () => void
  /** There is no way back but those of the content. */
  disableBackButton?: boolean
  /** Offers the friends drawer. A change mounts the whole screen again. */
  friendsDrawer?: FacetProp<boolean>
  /** The screen's name in telemetry. */
  screenAnalyticsId?: string
  /** A name for the content, and the item in it that takes focus first. */
  gamepadAlias?: string
  delegateByAlias?: FacetProp<string | undefined>
  /** Tools that pages for developers offer for the screen. Delivered pages have none. */
  debugDrawer?: readonly DebugTool[]
}

export interface ScreenState {
  isAnyDrawerOpen: Facet<boolean>
}

/** Focus begins in a content that has a name; without one it would begin in the bar, even an empty one. */
const CONTENT_ALIAS = 'vanilla-screen-layout-content'

/** The frame that every screen of the menu stands in. */
export function VanillaScreenLayout({
  title,
  children,
  onBack,
  disableBackButton = false,
  friendsDrawer = false,
  screenAnalyticsId = '',
  gamepadAlias = CONTENT_ALIAS,
  delegateByAlias,
  isContentComplete,
  debugDrawer = [],
}: VanillaScreenLayoutProps) {
  const { t } = useLocalization('VanillaScreenLayout')
  const { goBack } = useRouterAPI()
  const hasDebugDrawer = useHasDebugDrawer(debugDrawer)
  const hasFriendsDrawer = useFacetUnwrap(friendsDrawer) === true
  const narration = usePropMap((title) => t('.narration.title', [title]), [t], [title])

  return (
    <DeferredMountProvider>
      <GlassPane>
        <MaybeDebugDrawer when={hasDebugDrawer} options={debugDrawer}>
          {({ toggleDebugDrawer, isDebugDrawerOpen }) => (
            <MaybeFriendsDrawer when={hasFriendsDrawer} screenAnalyticsId={screenAnalyticsId}>
              {({ toggleFriendsDrawer, isFriendsDrawerOpen }) => (
                <NarrationContext text={narration}>
                  <NavigationBarLayout
                    onBackButton={disableBackButton ? undefined : (onBack ?? goBack)}
                    center={<Typography type="header5A">{title}</Typography>}
                    right={
                      <>
                        {hasDebugDrawer && (
                          <NavigationBarLayout.DebugButton onClick={toggleDebugDrawer} />
                        )}
                        {hasFriendsDrawer && (
                          <>
                            <NavigationBarLayout.Divider />
                            <FriendsButton
                              onClick={toggleFriendsDrawer}
                              screenAnalyticsId={screenAnalyticsId}
                            />
                          </>
                        )}
                      </>
                    }
                    delegateFocusFromMemory
                    gamepadAlias={gamepadAlias}
                    delegateByAlias={delegateByAlias}
                    isContentComplete={isContentComplete}
                  >
                    <VanillaScreenLayoutChildren
                      isDebugDrawerOpen={isDebugDrawerOpen}
                      isFriendsDrawerOpen={isFriendsDrawerOpen}
                    >
                      {children}
                    </VanillaScreenLayoutChildren>
                  </NavigationBarLayout>
                </NarrationContext>
              )}
            </MaybeFriendsDrawer>
          )}
        </MaybeDebugDrawer>
      </GlassPane>
    </DeferredMountProvider>
  )
}

interface VanillaScreenLayoutChildrenProps {
  isDebugDrawerOpen: Facet<boolean>
  isFriendsDrawerOpen: Facet<boolean>
  children: VanillaScreenLayoutProps['children']
}

function VanillaScreenLayoutChildren({
  isDebugDrawerOpen,
  isFriendsDrawerOpen,
  children,
}: VanillaScreenLayoutChildrenProps) {
  const isAnyDrawerOpen = useFacetMap(
    (...areOpen) => areOpen.includes(true),
    [],
    [isDebugDrawerOpen, isFriendsDrawerOpen],
  )
  return <>{children({ isAnyDrawerOpen })}</>
}
