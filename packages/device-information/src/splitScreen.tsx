/*
 * Tells a view which share of the display it has and which edges of the display it touches. A
 * provider puts the player count, direction and position into a context; outside a provider, the
 * default describes a single, unsplit view. The edge tests take those same three values as plain
 * arguments and share one lookup in tables that are indexed by position.
 */
import { createContext, useContext, useMemo, type ReactNode } from 'react'

export enum SplitScreenDirection {
  /** The screens are stacked one above the other. */
  HORIZONTAL = 0,
  /** They stand side by side. */
  VERTICAL = 1,
}

export interface SplitScreen {
  /** Players who share the display; 1 means that it is not split. */
  numActivePlayers: number
  direction: SplitScreenDirection
  /** Which of the screens this view is, from 0. */
  position: number
}

export const splitScreenContext = createContext<SplitScreen>({
  numActivePlayers: 1,
  direction: SplitScreenDirection.HORIZONTAL,
  position: 0,
})

export const useSplitScreen = () => useContext(splitScreenContext)

export interface SplitScreenProviderProps {
  numActivePlayers: number
  direction?: SplitScreenDirection
  position: number
  children?: ReactNode
}

export function SplitScreenProvider({
  numActivePlayers,
  direction = SplitScreenDirection.HORIZONTAL,
  position,
  children,
}: SplitScreenProviderProps) {
  // The object keeps its identity until one of the three values changes, so consumers of the
  // context do not render again for nothing.
  const splitScreen = useMemo(
    () => ({ numActivePlayers, direction, position }),
    [numActivePlayers, direction, position],
  )
  return <splitScreenContext.Provider value={splitScreen}>{children}</splitScreenContext.Provider>
}

type Edge = 'top' | 'left' | 'right' | 'bottom'

// The edges of the display that each position touches.
const WHOLE: readonly Edge[] = ['top', 'left', 'right', 'bottom']
const STACKED: readonly (readonly Edge[])[] = [
  ['top', 'left', 'right'],
  ['bottom', 'left', 'right'],
]
const SIDE_BY_SIDE: readonly (readonly Edge[])[] = [
  ['top', 'bottom', 'left'],
  ['top', 'bottom', 'right'],
]
/**
 * Row by row: position 1 is at the top right and position 2 at the bottom left.
 */
const QUARTERS: readonly (readonly Edge[])[] = [
  ['top', 'left'],
  ['top', 'right'],
  ['bottom', 'left'],
  ['bottom', 'right'],
]

function touches(edge: Edge, players: number, position: number, direction: SplitScreenDirection) {
  // Counts without a table are treated as an unsplit display, whatever the position: with 5
  // players, each view touches all four edges.
  if (players < 2 || players > 4) return WHOLE.includes(edge)
  const halves = direction === SplitScreenDirection.VERTICAL ? SIDE_BY_SIDE : STACKED
  // Three players leave the last quarter free.
  const screens = players === 2 ? halves : QUARTERS.slice(0, players)
  // A position beyond the table touches no edge. With 3 players, position 3 finds nothing, because
  // the slice ends at index 2.
  return screens[position]?.includes(edge) ?? false
}

export function isOnTop(players: number, position: number, direction: SplitScreenDirection) {
  return touches('top', players, position, direction)
}

export function isOnLeft(players: number, position: number, direction: SplitScreenDirection) {
  return touches('left', players, position, direction)
}

export function isOnRight(players: number, position: number, direction: SplitScreenDirection) {
  return touches('right', players, position, direction)
}

export function isAtBottom(players: number, position: number, direction: SplitScreenDirection) {
  return touches('bottom', players, position, direction)
}
