import type { ReactNode } from 'react'
import { ShouldNarrateOnTextChangeContextProvider } from '@pallix/narrator'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import { useFacetMemo, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'
import { GridListVirtualized, type GridListVirtualizedProps } from '../GridListVirtualized'
import { LIST_HEADER_HEIGHT_REM } from '../ListHeader'
import type { SectionListSection } from '../SectionList/types'
import { flattenSections, type SectionListEntry } from './entries'
import { SectionListVirtualizedItem } from './SectionListVirtualizedItem'

export interface SectionListVirtualizedProps<T> extends Pick<
  GridListVirtualizedProps<T>,
  | 'containerSizePixels'
  | 'gamepadAlias'
  | 'loading'
  | 'footer'
  | 'padSpinnerVertically'
  | 'renderTracker'
> {
  data: FacetProp<ArrayLike<SectionListSection<T>>>
  /**
   * Draws a row. It is not called while scrolling, so the row must follow its entry; entries that
   * are headers come too, and the row is not shown for them.
   */
  renderItem: (entry: Facet<SectionListEntry<T>>) => ReactNode
  /** Height of every row but the first, in rem. */
  rowSizeInRem: number
}

/** Titled sections of any length in one list, in which only the rows near the visible part exist. */
export function SectionListVirtualized<T>({
  data,
  renderItem,
  rowSizeInRem,
  ...props
}: SectionListVirtualizedProps<T>) {
  const entries = useFacetMemo(flattenSections<T>, [], [useFacetWrap(data)])
  // The first row is a header, and has no section above it to keep clear of.
  const firstRowOffset = useSizeInPixelsFacet(LIST_HEADER_HEIGHT_REM - rowSizeInRem)
  return (
    // Rows change their texts whenever the list scrolls.
    <ShouldNarrateOnTextChangeContextProvider value={false}>
      <GridListVirtualized<SectionListEntry<T>>
        {...props}
        data={entries}
        columnCount={1}
        rowSizeRem={rowSizeInRem}
        __initialRowOffsetPX={firstRowOffset}
        renderItem={({ item }) => (
          <SectionListVirtualizedItem entry={item}>{renderItem(item)}</SectionListVirtualizedItem>
        )}
      />
    </ShouldNarrateOnTextChangeContextProvider>
  )
}
