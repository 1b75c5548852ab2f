import { useMemo, type ReactNode, type RefObject } from 'react'
import { DeferredMount, DeferredMountProvider, useIsPaused } from '@pallix/deferred-mount'
import { KeyedRows } from '@pallix/gamepad-visual'
import type { Role } from '@pallix/semantic-tokens'
import type { ScrollViewProps } from '@pallix/ui-internal'
import { Mount, useFacetMap, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'
import { Lines, ScrollViewContainer } from '../ScrollViewContainer'
import { createEntryKey, flattenSections, HEADER } from './entries'
import { Entry } from './Entry'
import type { SectionListSection } from './types'

export interface SectionListItem<T> {
  itemFacet: Facet<T>
  /** The record's place in its section when the row was drawn. With `keyOf` it may change. */
  index: number
  /** The record's place in its section now. */
  indexFacet: Facet<number>
  /**
   * The section's place among those that show, when the row was drawn; a header of the list counts as
   * the first.
   */
  sectionIndex: number
  sectionIndexFacet: Facet<number>
  /** How many records the section has. */
  listLengthFacet: Facet<number>
}

export interface SectionListProps<T> extends Pick<
  ScrollViewProps,
  | 'loading'
  | 'delegateFocusFromMemory'
  | 'gamepadAlias'
  | 'focusGridIndex'
  | 'padSpinnerVertically'
  | 'renderTracker'
  | 'spinnerBackgroundColor'
  | 'showSpinnerBorder'
> {
  data: FacetProp<ArrayLike<SectionListSection<T>>>
  /**
   * Tells the records apart and binds each row to its own, in whatever section that is. Make it once,
   * outside the component.
   */
  keyOf?: (item: T) => string
  /**
   * Draws a record. The list counts as loading until something deferred has mounted in it, as the
   * content of a `ListItem` is.
   */
  renderItem: (item: SectionListItem<T>) => ReactNode
  /** Usually a `ListHeader`. */
  renderSectionHeader: (title: Facet<string>, role: Facet<Role>) => ReactNode
  header?: ReactNode
  footer?: ReactNode
  /** Stands after the list's header, after each section's header and between records. */
  itemSeparator?: ReactNode
  /** Stands between sections. */
  sectionSeparator?: ReactNode
  /** Receives the element that scrolls. */
  scrollRef?: RefObject<HTMLElement>
}

/** Titled sections of records, all of them mounted, a few in each frame. */
export function SectionList<T>({
  data,
  keyOf,
  renderItem,
  renderSectionHeader,
  header,
  footer,
  itemSeparator,
  sectionSeparator,
  delegateFocusFromMemory = true,
  scrollRef,
  ...scrollViewProps
}: SectionListProps<T>) {
  const isPaused = useIsPaused()
  const entries = useFacetMap(
    (sections) => {
      const shown = Array.from(sections).filter(
        ({ data, emptyStateMessage }) => data.length > 0 || emptyStateMessage,
      )
      return flattenSections(shown).filter(({ index }) => !isPaused || index === HEADER)
    },
    [isPaused],
    [useFacetWrap(data)],
  )
  return (
    <DeferredMountProvider>
      <ScrollViewContainer
        {...scrollViewProps}
        delegateFocusFromMemory={delegateFocusFromMemory}
        innerRef={scrollRef}
      >
        {header && (
          <>
            {header}
            {itemSeparator}
          </>
        )}
        <Lines>
          <KeyedRows array={entries} keyOf={useMemo(() => createEntryKey(keyOf), [keyOf])}>
            {(entry) => (
              <Entry
                entry={entry}
                firstSection={header ? 1 : 0}
                itemSeparator={itemSeparator}
                sectionSeparator={sectionSeparator}
                renderItem={renderItem}
                renderSectionHeader={renderSectionHeader}
              />
            )}
          </KeyedRows>
        </Lines>
        <Mount when={useFacetMap(({ length }) => length === 0, [], [entries])}>
          {/* Loading ends when the first deferred content has mounted, and there is no other. */}
          <DeferredMount />
        </Mount>
        {footer}
      </ScrollViewContainer>
    </DeferredMountProvider>
  )
}
