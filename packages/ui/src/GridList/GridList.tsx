import { Fragment, useRef, type ReactNode, type RefObject } from 'react'
import { DeferredMount, DeferredMountProvider, useIsPaused } from '@pallix/deferred-mount'
import { FocusGroup } from '@pallix/gamepad-visual'
import type { ScrollViewProps } from '@pallix/ui-internal'
import {
  Map,
  Mount,
  useFacetMap,
  useFacetWrap,
  With,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { Lines, ScrollViewContainer } from '../ScrollViewContainer'
import styles from './GridList.module.css'

export interface GridListCell<T> {
  itemFacet: Facet<NonNullable<T>>
  /** The record's place in the data. */
  index: number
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

/** Records in rows of equal cells, all of them mounted, a few in each frame. */
export function GridList<T>({
  data: dataProp,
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
  // Only their number matters: each cell finds its own record.
  const rows = useFacetMap(
    (length) => ({ length: Math.ceil(length / columns) }),
    [columns],
    [listLengthFacet],
  )
  return (
    <DeferredMountProvider>
      <ScrollViewContainer {...scrollViewProps} delegateFocusFromMemory>
        {!isPaused && (
          <Lines>
            <Map array={rows}>
              {(_, rowIndex) => (
                <>
                  {rowIndex === 0 ? firstRowSeparatorVertical : itemSeparatorVertical}
                  <Row>
                    {Array.from({ length: columns }, (_, columnIndex) => (
                      <Fragment key={columnIndex}>
                        {columnIndex > 0 && itemSeparatorHorizontal}
                        <GridListItem
                          data={data}
                          index={rowIndex * columns + columnIndex}
                          rowIndex={rowIndex}
                          columnIndex={columnIndex}
                          listLengthFacet={listLengthFacet}
                          renderItem={renderItem}
                        />
                      </Fragment>
                    ))}
                  </Row>
                </>
              )}
            </Map>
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
  extends Omit<GridListCell<T>, 'itemFacet'>, Pick<GridListProps<T>, 'renderItem'> {
  data: Facet<ArrayLike<T>>
}

/**
 * Keeps its width while it is empty: the last row lines up with the others, and no cell is too wide
 * while those beside it have still to mount.
 */
function GridListItem<T>({ data, renderItem, ...place }: GridListItemProps<T>) {
  const { index } = place
  const record = useFacetMap(
    (data) => (index < data.length ? data[index] : undefined),
    [index],
    [data],
  )
  return (
    <div className={styles.cell}>
      <DeferredMount>
        <With data={record}>{(itemFacet) => renderItem({ itemFacet, ...place })}</With>
      </DeferredMount>
    </div>
  )
}
