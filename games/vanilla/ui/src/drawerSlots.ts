import type { ComponentType, ReactNode } from 'react'
import type { Facet } from '@pallix/vessa'

/**
 * The drawers that lie over screens are full of rows, messages and settings of the menu page, which
 * this package knows nothing of, so the page hands them in. Without them, screens have no drawers.
 */
export const drawerSlots: {
  FriendsDrawer?: ComponentType<FriendsDrawerProps>
  DebugDrawer?: ComponentType<DebugDrawerProps>
} = {}

export const registerDrawers = (drawers: typeof drawerSlots) => Object.assign(drawerSlots, drawers)

/** What a screen can do with the friends drawer that lies over it. */
export interface FriendsDrawerControls {
  toggleFriendsDrawer: () => void
  openFriendsDrawer: () => void
  closeFriendsDrawer: () => void
  isFriendsDrawerOpen: Facet<boolean>
}

export interface FriendsDrawerProps {
  /** The whole screen, which the drawer pushes its panel over. */
  children: (controls: FriendsDrawerControls) => ReactNode
  /** The screen's name in telemetry. */
  screenAnalyticsId?: string
}

export interface DebugDrawerControls {
  toggleDebugDrawer: () => void
  openDebugDrawer: () => void
  closeDebugDrawer: () => void
  isDebugDrawerOpen: Facet<boolean>
}

/** The tools that a screen can ask for. */
export type DebugTool = 'create-test-world'

export interface DebugDrawerProps {
  children: (controls: DebugDrawerControls) => ReactNode
  options: readonly DebugTool[]
}
