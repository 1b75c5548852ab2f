/*
 * Draws a whole section: a separator unless it is the first, the header, then the records or a
 * message in their place. The section and the count arrive as facets and change the content
 * without a render here, whereas position and sectionIndex are plain numbers. One narration
 * context surrounds it all.
 */
import type { ReactNode } from 'react'
import { DeferredMount, useIsPaused } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { Map, Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { EmptyStateMessage } from '../EmptyStateMessage'
import type { SectionListProps } from './SectionList'
import type { SectionListSection } from './types'

interface SectionProps<T> extends Pick<
  SectionListProps<T>,
  'itemSeparator' | 'renderItem' | 'renderSectionHeader'
> {
  section: Facet<SectionListSection<T>>
  /** Among the sections that show. */
  position: number
  sectionCount: Facet<number>
  /**
   * Only handed on to renderItem; the separator and the narration go by position.
   */
  sectionIndex: number
  separator: ReactNode
}

/** A section's header, and its records or the message that there are none. */
export function Section<T>({
  section,
  position,
  sectionCount,
  sectionIndex,
  separator,
  itemSeparator,
  renderItem,
  renderSectionHeader,
}: SectionProps<T>) {
  const { t } = useLocalization('SectionList')
  // While paused, no record is mounted, but the header stands already.
  const isPaused = useIsPaused()
  const records = useFacetMap((section) => section.data, [], [section])
  // Has two uses: at 0 it mounts the message, and renderItem receives it with each record.
  const listLengthFacet = useFacetMap((records) => records.length, [], [records])
  const narrationText = useFacetMap(
    ({ title, narrationTitle, narrationSuffix }, sectionCount) =>
      [
        t('.groupNarration', [narrationTitle ?? title, String(position + 1), String(sectionCount)]),
        narrationSuffix,
      ].join(NARRATION_SEPARATOR),
    [t, position],
    [section, sectionCount],
  )
  // The useFacetMap calls in this markup run at every render, also the one for the message while
  // Mount shows nothing. Behind a condition they would break the order of hooks.
  return (
    <NarrationContext text={narrationText}>
      {position > 0 && separator}
      {renderSectionHeader(
        useFacetMap(({ title }) => title, [], [section]),
        useFacetMap(({ role }) => role, [], [section]),
      )}
      {itemSeparator}
      <Mount when={listLengthFacet} condition={0}>
        <DeferredMount>
          <EmptyStateMessage
            gamepadIndex={0}
            text={useFacetMap(({ emptyStateMessage }) => emptyStateMessage ?? '', [], [section])}
          />
        </DeferredMount>
      </Mount>
      {!isPaused && (
        <Map array={records}>
          {(itemFacet, index) => (
            <>
              {index > 0 && itemSeparator}
              {renderItem({ itemFacet, index, sectionIndex, listLengthFacet })}
            </>
          )}
        </Map>
      )}
    </NarrationContext>
  )
}
