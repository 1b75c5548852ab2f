/*
 * Draws one slot of the virtualized list and keeps it bound to whichever row the window gives it.
 * The slot number is fixed, while the row is derived from the slot count, window start and row
 * count. Position, height, visibility and the cells all follow that one row facet, so scrolling
 * changes values on mounted elements instead of rendering again.
 */
import { Fragment } from 'react'
import { FocusGroup } from '@pallix/gamepad-visual'
import { Spacing, spacingSizesRem, type SpacingSize } from '@pallix/ui-primitive'
import { useFacetMap, useFacetMemo, type Facet } from '@pallix/vessa'
import { Column, type ColumnProps } from './Column'
import styles from './GridListVirtualized.module.css'
import { getRowOfSlot, NO_ROW } from './slots'

export interface RowProps<T> extends Omit<ColumnProps<T>, 'row' | 'columnIndex'> {
  slot: number
  slotCount: Facet<number>
  windowStart: Facet<number>
  rowCount: Facet<number>
  rowPitch: Facet<number>
  firstRowOffset: Facet<number>
  spacingSize: SpacingSize
}

/** The elements of one row, which move to whichever row falls to the slot. */
export function Row<T>({
  slot,
  slotCount,
  windowStart,
  rowCount,
  rowPitch,
  firstRowOffset,
  spacingSize,
  ...columnProps
}: RowProps<T>) {
  // With 15 slots and a window that starts at 7, slot 2 gets floor((7 + 15 - 1 - 2) / 15) * 15 + 2
  // = 17.
  const row = useFacetMemo(
    (slotCount, windowStart, rowCount) => getRowOfSlot(slot, slotCount, windowStart, rowCount),
    [slot],
    [slotCount, windowStart, rowCount],
  )
  const isEmpty = useFacetMap((row) => row === NO_ROW, [], [row])
  const display = useFacetMap((row) => (row === NO_ROW ? 'none' : 'flex'), [], [row])
  // Never above the container: the view would add that to what can be scrolled.
  const top = useFacetMap(
    (row, rowPitch, firstRowOffset) => (row > 0 ? row * rowPitch + firstRowOffset : 0),
    [],
    [row, rowPitch, firstRowOffset],
  )
  // Only row 0 takes the offset into its height; later rows take it into their top, so that rows
  // still meet without a gap or an overlap.
  const height = useFacetMap(
    (row, rowPitch, firstRowOffset) => (row === 0 ? rowPitch + firstRowOffset : rowPitch),
    [],
    [row, rowPitch, firstRowOffset],
  )

  // A slot without a row stays mounted, so it is also disabled and hidden for the focus, not just
  // undisplayed.
  return (
    <FocusGroup disabled={isEmpty} hidden={isEmpty}>
      <fast-div
        className={styles.row}
        style={{
          topPX: top,
          heightPX: height,
          display,
          paddingBottom: `${spacingSizesRem[spacingSize]}rem`,
        }}
      >
        {Array.from({ length: columnProps.columnCount }, (_, columnIndex) => (
          <Fragment key={columnIndex}>
            {columnIndex > 0 && spacingSize > 0 && <Spacing size={spacingSize} />}
            <Column {...columnProps} row={row} columnIndex={columnIndex} />
          </Fragment>
        ))}
      </fast-div>
    </FocusGroup>
  )
}
