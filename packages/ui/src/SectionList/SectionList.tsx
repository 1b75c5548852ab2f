import type { ReactNode, RefObject } from 'react'
import { DeferredMount, DeferredMountProvider } from '@pallix/deferred-mount'
import type { Role } from '@pallix/semantic-tokens'
import type { ScrollViewProps } from '@pallix/ui-internal'
import {
  Map,
  Mount,
  useFacetMap,
  useFacetMemo,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { Lines, ScrollViewContainer } from '../ScrollViewContainer'
import { Section } from './Section'
import type { SectionListSection } from './types'

export interface SectionListItem<T> {
  itemFacet: Facet<T>
  /** The record's place in its section. */
  index: number
  /** The section's place among those that show; a header of the list counts as the first. */
  sectionIndex: number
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
  const sections = useFacetMemo(
    (sections) =>
      Array.from(sections).filter(
        ({ data, emptyStateMessage }) => data.length > 0 || emptyStateMessage,
      ),
    [],
    [useFacetWrap(data)],
  )
  const sectionCount = useFacetMap((sections) => sections.length, [], [sections])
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
          <Map array={sections}>
            {(section, position) => (
              <Section
                section={section}
                position={position}
                sectionCount={sectionCount}
                sectionIndex={header ? position + 1 : position}
                separator={sectionSeparator}
                itemSeparator={itemSeparator}
                renderItem={renderItem}
                renderSectionHeader={renderSectionHeader}
              />
            )}
          </Map>
        </Lines>
        <Mount when={sectionCount} condition={0}>
          {/* Loading ends when the first deferred content has mounted, and there is no other. */}
          <DeferredMount />
        </Mount>
        {footer}
      </ScrollViewContainer>
    </DeferredMountProvider>
  )
}
