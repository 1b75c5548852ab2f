import { createContext, useContext, useMemo, type ReactNode } from 'react'
import { isAtBottom, isOnLeft, isOnRight, isOnTop, useSplitScreen } from './splitScreen'

/** Pixels along each edge of this view that content keeps clear. */
export interface SafeZone {
  top: number
  bottom: number
  left: number
  right: number
}

export const safeZoneContext = createContext<SafeZone>({ top: 0, bottom: 0, left: 0, right: 0 })

export const useSafeZone = () => useContext(safeZoneContext)

export interface SafeZoneProviderProps {
  /** The margin at the left and at the right of the display, in pixels. */
  safeAreaX: number
  /** The margin at its top and at its bottom. */
  safeAreaY: number
  /** How far the player has moved the picture to the right. */
  screenPositionX: number
  /** How far it was moved down. */
  screenPositionY: number
  children?: ReactNode
}

/** Turns the display's margins into those of this view: an edge in the display's middle has none. */
export function SafeZoneProvider({
  safeAreaX,
  safeAreaY,
  screenPositionX,
  screenPositionY,
  children,
}: SafeZoneProviderProps) {
  const { numActivePlayers, position, direction } = useSplitScreen()
  const safeZone = useMemo(() => {
    const inset = (isAtEdge: typeof isOnTop, size: number) =>
      isAtEdge(numActivePlayers, position, direction) ? Math.max(0, size) : 0
    return {
      top: inset(isOnTop, safeAreaY + screenPositionY),
      bottom: inset(isAtBottom, safeAreaY - screenPositionY),
      left: inset(isOnLeft, safeAreaX + screenPositionX),
      right: inset(isOnRight, safeAreaX - screenPositionX),
    }
  }, [
    numActivePlayers,
    position,
    direction,
    safeAreaX,
    safeAreaY,
    screenPositionX,
    screenPositionY,
  ])
  return <safeZoneContext.Provider value={safeZone}>{children}</safeZoneContext.Provider>
}
