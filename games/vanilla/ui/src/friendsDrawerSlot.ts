import type { ComponentType, ReactNode } from 'react'
import type { Facet } from '@pallix/vessa'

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

/**
 * The drawer is full of rows and messages of the menu page, which this package knows nothing of, so
 * the page hands it in. Without one, screens have no drawer.
 */
export const friendsDrawerSlot: { FriendsDrawer?: ComponentType<FriendsDrawerProps> } = {}

export function registerFriendsDrawer(FriendsDrawer: ComponentType<FriendsDrawerProps>) {
  friendsDrawerSlot.FriendsDrawer = FriendsDrawer
}
