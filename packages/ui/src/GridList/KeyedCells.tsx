import { useCallback } from 'react'
import { DeferredMount } from '@pallix/deferred-mount'
import { KeyedRows } from '@pallix/gamepad-visual'
import { Map, Mount, useFacetMap, With, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { BetweenRows, readIndex } from '../ScrollViewContainer'
import styles from './GridList.module.css'
import type { CellsProps } from './GridList'

interface KeyedCellsProps<T> extends CellsProps<T> {
  keyOf: (item: NonNullable<T>) => string
}

/** Cells that belong to records. All stand in one line that wraps, so each can pass into another row. */
export function KeyedCells<T>({ data, keyOf, columns, ...props }: KeyedCellsProps<T>) {
  const missing = useFacetMap(
    ({ length }) => ({ length: (columns - (length % columns)) % columns }),
    [columns],
    [data],
  )
  const keyOfCell = useCallback(
    (record: T, index: number) => (record ? keyOf(record) : String(index)),
    [keyOf],
  )
  return (
    <div className={styles.cells}>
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

interface KeyedCellProps<T> extends Omit<CellsProps<T>, 'data'> {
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
  firstRowSeparatorVertical,
}: KeyedCellProps<T>) {
  const column = useFacetMap((index) => index % columns, [columns], [indexFacet])
  const index = readIndex(indexFacet)
  return (
    <>
      <Mount when={column} condition={0}>
        <div className={styles.lineEnd}>
          <Mount when={indexFacet} condition={0}>
            {firstRowSeparatorVertical}
          </Mount>
          <BetweenRows index={indexFacet}>{itemSeparatorVertical}</BetweenRows>
        </div>
      </Mount>
      <BetweenRows index={column}>{itemSeparatorHorizontal}</BetweenRows>
      <div className={clsx(styles.cell, columns === 1 && styles.row)}>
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
