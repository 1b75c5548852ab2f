import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useContext, type ReactNode, type Ref } from 'react'
import { gridLayoutContext, maxWidthContext } from './contexts'
import styles from './Grid.module.css'

export interface RowProps {
  children?: ReactNode
  /** Takes all height that the other rows leave. */
  fullHeight?: boolean
  className?: FacetProp<string | undefined>
  innerRef?: Ref<HTMLElement>
  /** Lets this row get higher than a full-screen grid. */
  ignoreFullScreenGrid?: boolean
  /** Ignored. */
  gamepadIndex?: unknown
}

/** A line of columns, which goes on below where they don't fit. */
export function Row({
  children,
  fullHeight = false,
  className,
  innerRef,
  ignoreFullScreenGrid = false,
}: RowProps) {
  const { gutters, isFullScreen } = useContext(gridLayoutContext)
  const isLimited = isFullScreen && !ignoreFullScreenGrid
  return (
    <fast-div
      ref={innerRef}
      className={usePropMap(
        (className) =>
          clsx(
            styles.row,
            gutters && styles[`${gutters}Row`],
            fullHeight && styles.fullHeight,
            isLimited ? styles.fullScreen : styles.anyHeight,
            className,
          ),
        [gutters, fullHeight, isLimited],
        [className],
      )}
      style={{ maxWidth: `${useContext(maxWidthContext)}rem` }}
    >
      {children}
    </fast-div>
  )
}
