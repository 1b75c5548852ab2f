import type { ScrollViewProps } from '@pallix/ui-internal'
import type { Facet, FacetProp } from '@pallix/vessa'
import type { ReactNode, RefObject } from 'react'

export interface GridListCell<T> {
  itemFacet: Facet<NonNullable<T>>
  /** The record's place in the data when the cell was drawn. With `keyOf` it may change. */
  index: number
  /** The record's place in the data now. */
  indexFacet: Facet<number>
  /** Where the cell was drawn. */
  rowIndex: number
  columnIndex: number
  listLengthFacet: Facet<number>
}

export interface GridListProps<T> extends Pick<
  ScrollViewProps,
  | 'loading'
  | 'focusGridIndex'
  | 'gamepadAlias'
  | 'innerRef'
  | 'scrollIntoViewAlign'
  | 'scrollIntoViewSpeedFactor'
  | 'renderTracker'
> {
  data: FacetProp<ArrayLike<T>>
  /** Tells the records apart and binds each cell to its own. Make it once, outside the component. */
  keyOf?: (item: NonNullable<T>) => string
  /** Records in a row, at least 1. */
  columns: number
  renderItem: (cell: GridListCell<T>) => ReactNode
  /** Stands between the cells of a row. */
  itemSeparatorHorizontal?: ReactNode
  /** Stands between rows. */
  itemSeparatorVertical?: ReactNode
  /** Stands before the first row, if there is one. */
  firstRowSeparatorVertical?: ReactNode
  /** Stands in place of the rows when there are none. */
  emptyMessage?: ReactNode
  footer?: ReactNode
  /** Receives the element that scrolls. */
  innerRef?: RefObject<HTMLElement>
}

export interface CellsProps<T> extends Pick<
  GridListProps<T>,
  | 'columns'
  | 'renderItem'
  | 'itemSeparatorHorizontal'
  | 'itemSeparatorVertical'
  | 'firstRowSeparatorVertical'
> {
  data: Facet<ArrayLike<T>>
  listLengthFacet: Facet<number>
}
