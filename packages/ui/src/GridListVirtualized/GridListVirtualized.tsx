import { useRef, type ReactNode } from 'react'
import { DeferredMount } from '@pallix/deferred-mount'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import type { ScrollViewProps } from '@pallix/ui-internal'
import { spacingSizesRem, type SpacingSize } from '@pallix/ui-primitive'
import {
  createStaticFacet,
  Mount,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  usePropMap,
  type EqualityCheck,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { ScrollViewContainer } from '../ScrollViewContainer'
import type { GridListVirtualizedCell, Records } from './Column'
import styles from './GridListVirtualized.module.css'
import { Row, type RowProps } from './Row'
import { useSlots } from './useSlots'

const DEFAULT_OVERFLOW_COUNT = 3
const noOffset = createStaticFacet(0)

export interface GridListVirtualizedProps<T> extends Pick<
  ScrollViewProps,
  | 'loading'
  | 'gamepadAlias'
  | 'delegateFocusFromMemory'
  | 'scrollIntoViewAlign'
  | 'scrollIntoViewSpeedFactor'
  | 'padSpinnerVertically'
  | 'renderTracker'
> {
  data: FacetProp<Records<T>>
  /** Cells in a row. */
  columnCount: number
  /** Draws a cell. It is not called while scrolling, so the cell must follow what it is given. */
  renderItem: (cell: GridListVirtualizedCell<T>) => ReactNode
  rowSizeRem: FacetProp<number>
  /** Height of the part of the list that shows, in pixels. */
  containerSizePixels: FacetProp<number>
  header?: ReactNode
  headerSizeRem?: FacetProp<number>
  footer?: ReactNode
  /** Stands in place of the rows when there is nothing to show. */
  emptyMessage?: ReactNode
  /** The gap between cells and between rows. */
  spacingSize?: SpacingSize
  /** Rows kept ready beyond each edge, for the focus to move to. */
  overflowCount?: number
  /** Cells are told only of records that it finds changed. */
  equalityCheck?: EqualityCheck<T>
  /** Pixels added to the height of the first row. */
  __initialRowOffsetPX?: Facet<number>
}

/**
 * A list of any length in which only the rows near the visible part exist. Scrolling mounts nothing
 * and renders nothing: the rows that leave at one end are bound to those that come in at the other.
 */
export function GridListVirtualized<T>({
  data: dataProp,
  columnCount: columnCountProp,
  renderItem,
  rowSizeRem,
  containerSizePixels,
  header,
  headerSizeRem = 0,
  footer,
  emptyMessage,
  spacingSize = 0,
  overflowCount = DEFAULT_OVERFLOW_COUNT,
  equalityCheck,
  __initialRowOffsetPX: firstRowOffset = noOffset,
  delegateFocusFromMemory = true,
  ...scrollViewProps
}: GridListVirtualizedProps<T>) {
  const scroller = useRef<HTMLElement>(null)
  const columnCount = Math.max(1, columnCountProp)
  const gap = spacingSizesRem[spacingSize]

  const data = useFacetWrap(dataProp)
  const listLength = useFacetMap((data) => data.length, [], [data])
  const isEmpty = useFacetMap((length) => length === 0, [], [listLength])
  const rowCount = useFacetMap(
    (length) => Math.ceil(length / columnCount),
    [columnCount],
    [listLength],
  )
  const rowPitch = useSizeInPixelsFacet(usePropMap((size) => size + gap, [gap], [rowSizeRem]))
  const contentHeight = useFacetMap(
    (rowCount, rowPitch, firstRowOffset) => rowCount * rowPitch + firstRowOffset,
    [],
    [rowCount, rowPitch, firstRowOffset],
  )
  const slots = useSlots(scroller, {
    rowCount,
    rowPitch,
    visibleHeight: useFacetWrap(containerSizePixels),
    headerHeight: useSizeInPixelsFacet(headerSizeRem),
    firstRowOffset,
    overflowCount: Math.max(0, overflowCount),
  })

  return (
    <ScrollViewContainer
      {...scrollViewProps}
      innerRef={scroller}
      delegateFocusFromMemory={delegateFocusFromMemory}
      // Focus moves with the right stick instead: it always stays on a row that exists.
      shouldScrollWithAnalog={false}
    >
      {header}
      <Mount when={isEmpty}>
        <DeferredMount>{emptyMessage}</DeferredMount>
      </Mount>
      <Mount when={isEmpty} condition={false}>
        <fast-div
          className={styles.rows}
          style={{ heightPX: contentHeight, marginBottom: `${-gap}rem` }}
        >
          <Rows
            {...slots}
            data={data}
            columnCount={columnCount}
            listLength={listLength}
            rowCount={rowCount}
            rowPitch={rowPitch}
            firstRowOffset={firstRowOffset}
            spacingSize={spacingSize}
            equalityCheck={equalityCheck}
            renderItem={renderItem}
          />
        </fast-div>
      </Mount>
      {footer}
    </ScrollViewContainer>
  )
}

function Rows<T>(props: Omit<RowProps<T>, 'slot'>) {
  const slotCount = useFacetUnwrap(props.slotCount)
  // A local facet, which always has a value.
  return Array.from({ length: Number(slotCount) }, (_, slot) => (
    <Row key={slot} {...props} slot={slot} />
  ))
}
