import { Fragment, useMemo, useRef, type ReactNode } from 'react'
import { DeferredMount, DeferredMountProvider, useIsPaused } from '@pallix/deferred-mount'
import { FocusGroup } from '@pallix/gamepad-visual'
import {
  createStaticFacet,
  Map,
  Mount,
  useFacetMap,
  useFacetWrap,
  With,
  type Facet,
} from '@pallix/vessa'
import { Lines, ScrollViewContainer } from '../ScrollViewContainer'
import styles from './GridList.module.css'
import { KeyedCells } from './KeyedCells'
import type { CellsProps, GridListCell, GridListProps } from './types'

/** Records in rows of equal cells, all of them mounted, a few in each frame. */
export function GridList<T>({
  data: dataProp,
  keyOf,
  columns,
  renderItem,
  itemSeparatorHorizontal,
  itemSeparatorVertical,
  firstRowSeparatorVertical,
  emptyMessage,
  footer,
  ...scrollViewProps
}: GridListProps<T>) {
  const isPaused = useIsPaused()
  const data = useFacetWrap(dataProp)
  const listLengthFacet = useFacetMap((data) => data.length, [], [data])
  const isEmpty = useFacetMap((length) => length === 0, [], [listLengthFacet])
  const cells = {
    data,
    columns,
    renderItem,
    itemSeparatorHorizontal,
    itemSeparatorVertical,
    firstRowSeparatorVertical,
    listLengthFacet,
  }
  return (
    <DeferredMountProvider>
      <ScrollViewContainer {...scrollViewProps} delegateFocusFromMemory>
        {!isPaused && (
          <Lines>
            {keyOf ? <KeyedCells {...cells} keyOf={keyOf} /> : <PlacedCells {...cells} />}
          </Lines>
        )}
        <Mount when={isEmpty}>
          <DeferredMount>{emptyMessage}</DeferredMount>
        </Mount>
        {/* Not before the records, or the focus would begin in it. */}
        {!isPaused && footer}
      </ScrollViewContainer>
    </DeferredMountProvider>
  )
}

/** Cells that keep their places, whatever record comes to stand there. */
function PlacedCells<T>({
  columns,
  itemSeparatorHorizontal,
  itemSeparatorVertical,
  firstRowSeparatorVertical,
  ...props
}: CellsProps<T>) {
  // Only their number matters: each cell finds its own record.
  const rows = useFacetMap(
    (length) => ({ length: Math.ceil(length / columns) }),
    [columns],
    [props.listLengthFacet],
  )
  return (
    <Map array={rows}>
      {(_, rowIndex) => (
        <>
          {rowIndex === 0 ? firstRowSeparatorVertical : itemSeparatorVertical}
          <Row>
            {Array.from({ length: columns }, (_, columnIndex) => (
              <Fragment key={columnIndex}>
                {columnIndex > 0 && itemSeparatorHorizontal}
                <GridListItem
                  {...props}
                  index={rowIndex * columns + columnIndex}
                  rowIndex={rowIndex}
                  columnIndex={columnIndex}
                />
              </Fragment>
            ))}
          </Row>
        </>
      )}
    </Map>
  )
}

/** A row out of view is neither laid out nor painted, and no move of focus measures its items. */
function Row({ children }: { children: ReactNode }) {
  const ref = useRef<HTMLDivElement>(null)
  return (
    <FocusGroup areaRef={ref}>
      <div ref={ref} className={styles.row}>
        {children}
      </div>
    </FocusGroup>
  )
}

interface GridListItemProps<T>
  extends Omit<GridListCell<T>, 'itemFacet' | 'indexFacet'>, Pick<GridListProps<T>, 'renderItem'> {
  data: Facet<ArrayLike<T>>
}

/**
 * Keeps its width while it is empty: the last row lines up with the others, and no cell is too wide
 * while those beside it have still to mount.
 */
function GridListItem<T>({ data, renderItem, ...place }: GridListItemProps<T>) {
  const { index } = place
  const indexFacet = useMemo(() => createStaticFacet(index), [index])
  const record = useFacetMap(
    (data) => (index < data.length ? data[index] : undefined),
    [index],
    [data],
  )
  return (
    <div className={styles.cell}>
      <DeferredMount>
        <With data={record}>{(itemFacet) => renderItem({ itemFacet, indexFacet, ...place })}</With>
      </DeferredMount>
    </div>
  )
}
