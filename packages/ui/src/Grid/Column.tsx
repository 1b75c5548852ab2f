import { clsx } from 'clsx'
import { useContext, type ReactNode, type Ref } from 'react'
import { gridLayoutContext } from './contexts'
import styles from './Grid.module.css'

export type WideSize = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12
export type NarrowSize = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8

export interface ColumnProps {
  children?: ReactNode
  /** Twelfths of the row; 0 hides the column in a grid that is not narrow. */
  wideSize?: WideSize
  /** Eighths of the row in a narrow grid; without it `wideSize` holds there too, except for 0. */
  narrowSize?: NarrowSize
  innerRef?: Ref<HTMLElement>
  /** Lets this column get higher than a full-screen grid. */
  ignoreFullScreenGrid?: boolean
  /** Ignored. */
  gamepadIndex?: unknown
}

/** A part of a row with a share of its width. */
export function Column({
  children,
  wideSize,
  narrowSize,
  innerRef,
  ignoreFullScreenGrid = false,
}: ColumnProps) {
  const { isNarrow, gutters, isFullScreen } = useContext(gridLayoutContext)
  return (
    <div
      ref={innerRef}
      className={clsx(
        styles.column,
        gutters && styles[`${gutters}Column`],
        getSizeClass(isNarrow, wideSize, narrowSize),
        isFullScreen && !ignoreFullScreenGrid && styles.fullScreen,
      )}
    >
      {children}
    </div>
  )
}

function getSizeClass(isNarrow: boolean, wideSize?: WideSize, narrowSize?: NarrowSize) {
  if (isNarrow && narrowSize !== undefined) return styles[`narrow${narrowSize}`]
  // What a wide screen has no place for comes back in a narrow one.
  if (wideSize === undefined || (isNarrow && wideSize === 0)) return undefined
  return styles[`wide${wideSize}`]
}
