import type { ReactNode, RefObject } from 'react'
import { DeferredMount, DeferredMountProvider, useIsPaused } from '@pallix/deferred-mount'
import { KeyedRows } from '@pallix/gamepad-visual'
import type { ScrollViewProps } from '@pallix/ui-internal'
import {
  Mount,
  useFacetMap,
  useFacetWrap,
  usePropWithDefault,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  BetweenRows,
  keyOfPlace,
  Lines,
  readIndex,
  ScrollViewContainer,
} from '../ScrollViewContainer'

/**
 * What a row is given. It keeps its place: the record there may change, and the row follows. With
 * `keyOf` it keeps its record, and the place may change.
 */
export interface FlatListItem<T> {
  itemFacet: Facet<T>
  /** The place at which the row was drawn. */
  index: number
  /** The place at which it stands now. */
  indexFacet: Facet<number>
  listLengthFacet: Facet<number>
}

export interface FlatListProps<T> extends Pick<
  ScrollViewProps,
  | 'loading'
  | 'horizontal'
  | 'gamepadAlias'
  | 'delegateFocusByAlias'
  | 'delegateFocusFromMemory'
  | 'defaultFocusedChildBehavior'
  | 'scrollIntoViewAlign'
  | 'scrollIntoViewSpeedFactor'
  | 'padSpinnerVertically'
  | 'renderTracker'
> {
  data: FacetProp<ArrayLike<T>>
  /** Tells the records apart and binds each row to its own. Make it once, outside the component. */
  keyOf?: (item: T) => string
  /**
   * Draws a record. The list counts as loading until something deferred has mounted in it, as the
   * content of a `ListItem` is.
   */
  renderItem: (item: FlatListItem<T>) => ReactNode
  header?: ReactNode
  footer?: ReactNode
  /** Stands between records, after the header and before the footer. */
  itemSeparator?: ReactNode
  /** Stands in place of the records when there are none. */
  emptyMessage?: ReactNode
  /** Receives the element that scrolls. */
  scrollViewRef?: RefObject<HTMLElement>
}

/** One record per line, all of them mounted, a few in each frame. */
export function FlatList<T>({
  data: dataProp,
  keyOf,
  renderItem,
  header,
  footer,
  itemSeparator,
  emptyMessage,
  loading,
  scrollViewRef,
  ...scrollViewProps
}: FlatListProps<T>) {
  const isPaused = useIsPaused()
  const isLoading = usePropWithDefault(loading, false)
  const data = useFacetWrap(dataProp)
  const listLengthFacet = useFacetMap((data) => data.length, [], [data])
  const isEmpty = useFacetMap((length) => length === 0, [], [listLengthFacet])
  const records = (
    <KeyedRows array={data} keyOf={keyOf ?? keyOfPlace}>
      {(itemFacet, indexFacet) => (
        <>
          {itemSeparator && <BetweenRows index={indexFacet}>{itemSeparator}</BetweenRows>}
          {renderItem({ itemFacet, index: readIndex(indexFacet), indexFacet, listLengthFacet })}
        </>
      )}
    </KeyedRows>
  )
  return (
    <DeferredMountProvider>
      <ScrollViewContainer {...scrollViewProps} loading={isLoading} innerRef={scrollViewRef}>
        {header && (
          <>
            {header}
            {itemSeparator}
          </>
        )}
        {!isPaused && (scrollViewProps.horizontal ? records : <Lines>{records}</Lines>)}
        <Mount when={isEmpty}>
          <DeferredMount>{emptyMessage}</DeferredMount>
        </Mount>
        {/* Not before the records, or the focus would begin in it. */}
        {!isPaused && footer && (
          <>
            {itemSeparator}
            {footer}
          </>
        )}
      </ScrollViewContainer>
    </DeferredMountProvider>
  )
}
