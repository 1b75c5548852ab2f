import type { ReactNode } from 'react'
import { NO_VALUE, useFacetMap, useFacetMemo, type EqualityCheck, type Facet } from '@pallix/vessa'
import { NO_ROW } from './slots'

/** What a cell is told. The facets stay silent while its slot shows no row. */
export interface GridListVirtualizedCell<T> {
  /** The record to show; it keeps its last value where there is none. */
  item: Facet<T>
  /** The record's place in the data. */
  index: Facet<number>
  rowIndex: Facet<number>
  columnIndex: number
  /** True where the last row has no more records: the cell must then hide itself. */
  isHidden: Facet<boolean>
  listLength: Facet<number>
}

export type Records<T> = ArrayLike<T | null | undefined>

export interface ColumnProps<T> {
  data: Facet<Records<T>>
  row: Facet<number>
  columnIndex: number
  columnCount: number
  listLength: Facet<number>
  equalityCheck?: EqualityCheck<T>
  renderItem: (cell: GridListVirtualizedCell<T>) => ReactNode
}

/** One cell of a slot. It mounts once and is handed one record after the other. */
export function Column<T>({
  data,
  row,
  columnIndex,
  columnCount,
  listLength,
  equalityCheck,
  renderItem,
}: ColumnProps<T>) {
  const item = useFacetMemo(
    (data, row) =>
      row === NO_ROW ? NO_VALUE : (data[row * columnCount + columnIndex] ?? NO_VALUE),
    [columnCount, columnIndex],
    [data, row],
    equalityCheck,
  )
  const index = useFacetMap(
    (row) => (row === NO_ROW ? NO_VALUE : row * columnCount + columnIndex),
    [columnCount, columnIndex],
    [row],
  )
  const rowIndex = useFacetMap((row) => (row === NO_ROW ? NO_VALUE : row), [], [row])
  const isHidden = useFacetMap(
    (data, row) =>
      row === NO_ROW ? NO_VALUE : (data[row * columnCount + columnIndex] ?? null) === null,
    [columnCount, columnIndex],
    [data, row],
  )
  return <>{renderItem({ item, index, rowIndex, columnIndex, isHidden, listLength })}</>
}
