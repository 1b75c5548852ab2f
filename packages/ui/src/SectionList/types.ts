import type { Role } from '@pallix/semantic-tokens'
import type { ScrollViewProps } from '@pallix/ui-internal'
import type { Facet, FacetProp } from '@pallix/vessa'
import type { ReactNode, RefObject } from 'react'

/** One titled part of a list. */
export interface SectionListSection<T> {
  title: string
  role: Role
  data: ArrayLike<T>
  /** What is said in place of the title. */
  narrationTitle?: string
  /** What is said after the section's position. */
  narrationSuffix?: string
  /** Stands in place of the records; without it a section that has none is left out. */
  emptyStateMessage?: string
}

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
