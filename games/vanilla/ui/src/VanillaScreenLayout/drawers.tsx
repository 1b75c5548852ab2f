import type { ReactNode } from 'react'
import { createStaticFacet, type Facet } from '@pallix/vessa'
import { noop } from 'es-toolkit'
import { friendsDrawerSlot, type FriendsDrawerControls } from '../friendsDrawerSlot'

const closed = createStaticFacet(false)

export interface DebugDrawerControls {
  toggleDebugDrawer: () => void
  openDebugDrawer: () => void
  closeDebugDrawer: () => void
  isDebugDrawerOpen: Facet<boolean>
}

const noDebugDrawer: DebugDrawerControls = {
  toggleDebugDrawer: noop,
  openDebugDrawer: noop,
  closeDebugDrawer: noop,
  isDebugDrawerOpen: closed,
}

/** Stands where development builds have their drawer of tools. */
export const MockDebugDrawer = ({
  children,
}: {
  children: (controls: DebugDrawerControls) => ReactNode
}) => <>{children(noDebugDrawer)}</>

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
  const { FriendsDrawer } = friendsDrawerSlot
  return when && FriendsDrawer ? (
    <FriendsDrawer screenAnalyticsId={screenAnalyticsId}>{children}</FriendsDrawer>
  ) : (
    <>{children(noFriendsDrawer)}</>
  )
}
