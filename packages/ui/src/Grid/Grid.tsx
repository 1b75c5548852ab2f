import { useWindowBreakpoint } from '@pallix/scaling'
import { clsx } from 'clsx'
import { useMemo, type ReactNode } from 'react'
import { Column } from './Column'
import { DEFAULT_MAX_WIDTH, gridLayoutContext, maxWidthContext } from './contexts'
import styles from './Grid.module.css'
import { Row } from './Row'

export interface GridProps {
  children?: ReactNode
  /** Window width in rem below which columns count by their `narrowSize`. */
  narrowBreakpointWidth?: number
  /** Content reaches the window's edges, except in a window wide enough for a desktop. */
  noGutters?: boolean
  centerContentVertically?: boolean
  /** Width in rem that no row exceeds. */
  maxWidth?: number
  /** Lets long content make the grid higher than the place it stands in. */
  nonFullScreen?: boolean
}

/** Lays a screen out in rows of 12 columns, or of 8 in a narrow window. */
export function Grid({
  children,
  narrowBreakpointWidth = 70,
  noGutters = false,
  centerContentVertically = false,
  maxWidth = DEFAULT_MAX_WIDTH,
  nonFullScreen = false,
}: GridProps) {
  const breakpoint = useWindowBreakpoint(narrowBreakpointWidth)
  const gutters = breakpoint === 'desktop' || !noGutters ? breakpoint : undefined
  const layout = useMemo(
    () => ({ isNarrow: breakpoint === 'narrow', gutters, isFullScreen: !nonFullScreen }),
    [breakpoint, gutters, nonFullScreen],
  )
  return (
    <maxWidthContext.Provider value={maxWidth}>
      <gridLayoutContext.Provider value={layout}>
        <div
          className={clsx(
            styles.grid,
            gutters && styles[`${gutters}Grid`],
            centerContentVertically && styles.centered,
            nonFullScreen ? styles.anyHeight : styles.fullScreen,
          )}
        >
          {children}
        </div>
      </gridLayoutContext.Provider>
    </maxWidthContext.Provider>
  )
}

Grid.Row = Row
Grid.Column = Column
