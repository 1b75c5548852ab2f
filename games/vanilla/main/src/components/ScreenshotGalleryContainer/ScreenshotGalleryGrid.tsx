/*
 * Arranges one page of screenshots as a grid of cards, with the page buttons in its footer. The
 * window's breakpoint sets the number of columns, which goes both to the list and to the cards,
 * since each card works out its spoken position from it. Presses on cards and on page buttons are
 * passed up through callbacks; the grid itself keeps no state.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useWindowBreakpoint, type WindowBreakpoint } from '@pallix/scaling'
import { GridList, InputLegend, Pagination, type GridListProps } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, type Facet } from '@pallix/vessa'
import type { GalleryScreenshot } from '@vanilla/engine'
import { ScreenshotGalleryItem, type ScreenshotGalleryItemProps } from './ScreenshotGalleryItem'

export interface ScreenshotGalleryGridProps
  extends
    Pick<GridListProps<GalleryScreenshot>, 'innerRef' | 'loading'>,
    Pick<ScreenshotGalleryItemProps, 'onScreenshotClicked'> {
  /** The screenshots of the page. */
  displayData: Facet<ArrayLike<GalleryScreenshot>>
  /**
   * Receives a page counted from 1, like currentPage.
   */
  changePage: (page: number) => void
  totalPages: Facet<number>
  currentPage: Facet<number>
  paginationEnabled: Facet<boolean>
}

/**
 * A full page of 48 ends in a whole row at each of these widths: 8, 12 or 24 rows. A breakpoint
 * left out of the record is a type error.
 */
const columnsOf = { desktop: 6, tablet: 4, narrow: 2 } satisfies Record<WindowBreakpoint, number>

export function ScreenshotGalleryGrid({
  displayData,
  onScreenshotClicked,
  innerRef,
  loading,
  changePage,
  totalPages,
  currentPage,
  paginationEnabled,
}: ScreenshotGalleryGridProps) {
  // Must be the same number for the list and for the cards, or the spoken positions would no
  // longer match the places on screen.
  const columns = columnsOf[useWindowBreakpoint()]
  return (
    <GridList
      data={displayData}
      columns={columns}
      innerRef={innerRef}
      loading={loading}
      gamepadAlias="screenshot-gallery-grid"
      // The outline of a focused card reaches beyond it.
      firstRowSeparatorVertical={<Spacing size={1} />}
      itemSeparatorVertical={<Spacing size={2} />}
      itemSeparatorHorizontal={<Spacing size={2} />}
      renderItem={({ itemFacet, listLengthFacet, rowIndex, columnIndex }) => (
        <ScreenshotGalleryItem
          screenshot={itemFacet}
          length={listLengthFacet}
          rowIndex={rowIndex}
          columnIndex={columnIndex}
          numberOfColumns={columns}
          onScreenshotClicked={onScreenshotClicked}
        />
      )}
      footer={
        <>
          <Spacing size={4} />
          <Mount when={paginationEnabled}>
            {/* After the cards, or a press that comes before them would lead to the end of the page. */}
            <DeferredMount>
              <Pagination totalPages={totalPages} currentPage={currentPage} onChange={changePage} />
            </DeferredMount>
            <Spacing size={4} />
          </Mount>
          <InputLegend.Space />
        </>
      }
    />
  )
}
