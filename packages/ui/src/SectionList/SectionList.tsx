import { useMemo } from 'react'
import { DeferredMount, DeferredMountProvider, useIsPaused } from '@pallix/deferred-mount'
import { KeyedRows } from '@pallix/gamepad-visual'
import { Mount, useFacetMap, useFacetWrap } from '@pallix/vessa'
import { Lines, ScrollViewContainer } from '../ScrollViewContainer'
import { createEntryKey, flattenSections } from './entries'
import { Entry } from './Entry'
import type { SectionListProps } from './types'

/** About as many as there is room for. The others mount further down while the player reads these. */
const ROWS_ON_SCREEN = 8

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
      return flattenSections(shown).filter(({ index }) => !isPaused || index < 0)
    },
    [isPaused],
    [useFacetWrap(data)],
  )
  return (
    <DeferredMountProvider enough={ROWS_ON_SCREEN}>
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
