import type { ReactNode } from 'react'
import { createStaticFacet, type Facet } from '@pallix/vessa'
import { friendsDrawerSlot, type FriendsDrawerControls } from '../friendsDrawerSlot'

const closed = createStaticFacet(false)
const doNothing = () => {}

export interface DebugDrawerControls {
  toggleDebugDrawer: () => void
  openDebugDrawer: () => void
  closeDebugDrawer: () => void
  isDebugDrawerOpen: Facet<boolean>
}

const noDebugDrawer: DebugDrawerControls = {
  toggleDebugDrawer: doNothing,
  openDebugDrawer: doNothing,
  closeDebugDrawer: doNothing,
  isDebugDrawerOpen: closed,
}

/** Stands where development builds have their drawer of tools. */
export const MockDebugDrawer = ({
  children,
}: {
  children: (controls: DebugDrawerControls) => ReactNode
}) => <>{children(noDebugDrawer)}</>

const noFriendsDrawer: FriendsDrawerControls = {
  toggleFriendsDrawer: doNothing,
  openFriendsDrawer: doNothing,
  closeFriendsDrawer: doNothing,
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
