import type { ReactNode } from 'react'
import { createStaticFacet } from '@pallix/vessa'
import { noop } from 'es-toolkit'
import { FeatureFlag, useFeatureFlag } from '@vanilla/engine'
import {
  drawerSlots,
  type DebugDrawerControls,
  type DebugDrawerProps,
  type DebugTool,
  type FriendsDrawerControls,
} from '../drawerSlots'

const closed = createStaticFacet(false)

const noDebugDrawer: DebugDrawerControls = {
  toggleDebugDrawer: noop,
  openDebugDrawer: noop,
  closeDebugDrawer: noop,
  isDebugDrawerOpen: closed,
}

/** Stands where pages for developers have their drawer of tools. */
export const MockDebugDrawer = ({ children }: Pick<DebugDrawerProps, 'children'>) => (
  <>{children(noDebugDrawer)}</>
)

/** Only pages for developers have tools, on the screens that ask for some, while the game wants it. */
export function useHasDebugDrawer(tools: readonly DebugTool[]): boolean {
  const isWanted = useFeatureFlag(FeatureFlag.DebugDrawer)
  return import.meta.env.DEV && isWanted && tools.length > 0
}

export function MaybeDebugDrawer({ when, ...props }: DebugDrawerProps & { when: boolean }) {
  const { DebugDrawer = MockDebugDrawer } = drawerSlots
  return when ? <DebugDrawer {...props} /> : <MockDebugDrawer {...props} />
}

const noFriendsDrawer: FriendsDrawerControls = {
  toggleFriendsDrawer: noop,
  openFriendsDrawer: noop,
  closeFriendsDrawer: noop,
  isFriendsDrawerOpen: closed,
}

interface MaybeFriendsDrawerProps {
  when: boolean
  screenAnalyticsId?: string
  children: (controls: FriendsDrawerControls) => ReactNode
}

/** The drawer lies over the whole screen, which is why the screen is inside it. */
export function MaybeFriendsDrawer({ when, screenAnalyticsId, children }: MaybeFriendsDrawerProps) {
  const { FriendsDrawer } = drawerSlots
  return when && FriendsDrawer ? (
    <FriendsDrawer screenAnalyticsId={screenAnalyticsId}>{children}</FriendsDrawer>
  ) : (
    <>{children(noFriendsDrawer)}</>
  )
}
