/*
 * Draws grid cells that follow their records when the data is reordered. Since a cell may pass
 * into another row, there are no row elements: all cells share one wrapping line, and full-width
 * line ends are mounted wherever a row starts. Each cell derives its column and separators from
 * its live index, and empty cells after the last record fill up the final row.
 */
import { useCallback } from 'react'
import { DeferredMount } from '@pallix/deferred-mount'
import { KeyedRows } from '@pallix/gamepad-visual'
import { Map, Mount, useFacetMap, With, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { BetweenRows, readIndex } from '../ScrollViewContainer'
import styles from './GridList.module.css'
import type { CellsProps } from './types'

interface KeyedCellsProps<T> extends CellsProps<T> {
  keyOf: (item: NonNullable<T>) => string
}

/** Cells that belong to records. All stand in one line that wraps, so each can pass into another row. */
export function KeyedCells<T>({
  data,
  keyOf,
  columns,
  firstRowSeparatorVertical,
  ...props
}: KeyedCellsProps<T>) {
  // With 3 columns, 7 records lack (3 - 1) % 3 = 2 cells. The outer remainder turns 3 into 0 for 6
  // records or none, which would otherwise add a whole empty row.
  const missing = useFacetMap(
    ({ length }) => ({ length: (columns - (length % columns)) % columns }),
    [columns],
    [data],
  )
  // An empty record cannot be handed to keyOf, so its place serves as its key.
  const keyOfCell = useCallback(
    (record: T, index: number) => (record ? keyOf(record) : String(index)),
    [keyOf],
  )
  return (
    <div className={styles.cells}>
      <Mount when={useFacetMap((length) => length > 0, [], [props.listLengthFacet])}>
        <div className={styles.lineEnd}>{firstRowSeparatorVertical}</div>
      </Mount>
      <KeyedRows array={data} keyOf={keyOfCell}>
        {(record, index) => (
          <KeyedCell record={record} indexFacet={index} columns={columns} {...props} />
        )}
      </KeyedRows>
      <Map array={missing}>
        {() => (
          <>
            {props.itemSeparatorHorizontal}
            <div className={styles.cell} />
          </>
        )}
      </Map>
    </div>
  )
}

interface KeyedCellProps<T> extends Omit<CellsProps<T>, 'data' | 'firstRowSeparatorVertical'> {
  record: Facet<T>
  indexFacet: Facet<number>
}

function KeyedCell<T>({
  record,
  indexFacet,
  columns,
  listLengthFacet,
  renderItem,
  itemSeparatorHorizontal,
  itemSeparatorVertical,
}: KeyedCellProps<T>) {
  const column = useFacetMap((index) => index % columns, [columns], [indexFacet])
  // The first row is left out because its separator is drawn once, ahead of all cells. With 3
  // columns, a record moving from index 3 to 4 loses its line end and gets a horizontal separator.
  const startsRow = useFacetMap(
    (index, column) => index > 0 && column === 0,
    [],
    [indexFacet, column],
  )
  // Read for drawing: index, rowIndex and columnIndex keep these values after a move, and only
  // indexFacet follows the record.
  const index = readIndex(indexFacet)
  return (
    <>
      <Mount when={startsRow}>
        <div className={styles.lineEnd}>{itemSeparatorVertical}</div>
      </Mount>
      <BetweenRows index={column}>{itemSeparatorHorizontal}</BetweenRows>
      <div className={clsx(styles.cell, columns === 1 && styles.alone)}>
        <DeferredMount>
          <With data={record}>
            {(itemFacet) =>
              renderItem({
                itemFacet,
                index,
                indexFacet,
                rowIndex: Math.floor(index / columns),
                columnIndex: index % columns,
                listLengthFacet,
              })
            }
          </With>
        </DeferredMount>
      </div>
    </>
  )
}
