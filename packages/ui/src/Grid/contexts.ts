import type { WindowBreakpoint } from '@pallix/scaling'
import { createContext } from 'react'

/** Width in rem that rows have at most, unless their grid says otherwise. */
export const DEFAULT_MAX_WIDTH = 128

export const maxWidthContext = createContext(DEFAULT_MAX_WIDTH)

export interface GridLayout {
  isNarrow: boolean
  /** The window's width class, which sets the gutters; nothing in a grid without gutters. */
  gutters: WindowBreakpoint | undefined
  /** Nothing in the grid gets higher than what holds it. */
  isFullScreen: boolean
}

/** What a grid decides for its rows and columns. Handed down, so that a grid inside a grid counts by itself. */
export const gridLayoutContext = createContext<GridLayout>({
  isNarrow: false,
  gutters: undefined,
  isFullScreen: false,
})
