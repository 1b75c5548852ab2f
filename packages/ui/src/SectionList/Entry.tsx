/*
 * Draws one row of the flat list that SectionList makes of its sections: a header, a message or a
 * record. The entry's index decides which, and is read for that once, when the row mounts.
 * Everything else is derived from the entry as facets, so a row whose record moves to another
 * place or section keeps its content and only updates the values.
 */
import { useState } from 'react'
import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { EmptyStateMessage } from '../EmptyStateMessage'
import { BetweenRows, readIndex } from '../ScrollViewContainer'
import { HEADER, MESSAGE, type SectionEntry } from './entries'
import type { SectionListProps } from './types'

interface EntryProps<T> extends Pick<
  SectionListProps<T>,
  'itemSeparator' | 'sectionSeparator' | 'renderItem' | 'renderSectionHeader'
> {
  entry: Facet<SectionEntry<T>>
  /** The place of the first section. */
  firstSection: number
}

/** What stands in one line of the list. Whoever comes from another section hears which this is. */
export function Entry<T>({ entry, firstSection, ...props }: EntryProps<T>) {
  const { t } = useLocalization('SectionList')
  // Position counts from zero and is spoken from one: position 1 of 3 sections gives "2" and "3".
  const narrationText = useFacetMap(
    ({ section: { title, narrationTitle, narrationSuffix }, position, sectionCount }) =>
      [
        t('.groupNarration', [narrationTitle ?? title, String(position + 1), String(sectionCount)]),
        narrationSuffix,
      ].join(NARRATION_SEPARATOR),
    [t],
    [entry],
  )
  const indexFacet = useFacetMap(({ index }) => index, [], [entry])
  // A header of the list takes place 0, so firstSection is 1 then and the section at position 0
  // gets index 1.
  const sectionIndexFacet = useFacetMap(
    ({ position }) => position + firstSection,
    [firstSection],
    [entry],
  )
  const listLengthFacet = useFacetMap(({ section }) => section.data.length, [], [entry])
  // For headers and messages the index is negative and this finds no record; the facet is handed
  // on only when kind is at least 0.
  const itemFacet = useFacetMap(({ section, index }) => section.data[index], [], [entry])
  // Fixed for the life of the row. That holds because createEntryKey puts the negative index into
  // the keys of headers and messages and starts keyed records with "record", so no key passes from
  // one kind to another.
  const [kind] = useState(() => readIndex(indexFacet))
  return (
    <NarrationContext text={narrationText}>
      {kind === HEADER && <Header entry={entry} {...props} />}
      {kind === MESSAGE && <EmptyMessage entry={entry} />}
      {kind >= 0 && (
        <>
          {props.itemSeparator && (
            <BetweenRows index={indexFacet}>{props.itemSeparator}</BetweenRows>
          )}
          {props.renderItem({
            itemFacet,
            index: readIndex(indexFacet),
            indexFacet,
            sectionIndex: readIndex(sectionIndexFacet),
            sectionIndexFacet,
            listLengthFacet,
          })}
        </>
      )}
    </NarrationContext>
  )
}

/** What stands above a section's records. */
function Header<T>({
  entry,
  itemSeparator,
  sectionSeparator,
  renderSectionHeader,
}: Omit<EntryProps<T>, 'firstSection'>) {
  // Counts only the sections that show, so no separator stands at the top when the sections before
  // this one were left out.
  const position = useFacetMap(({ position }) => position, [], [entry])
  return (
    <>
      {sectionSeparator && <BetweenRows index={position}>{sectionSeparator}</BetweenRows>}
      {renderSectionHeader(
        useFacetMap(({ section }) => section.title, [], [entry]),
        useFacetMap(({ section }) => section.role, [], [entry]),
      )}
      {itemSeparator}
    </>
  )
}

const EmptyMessage = <T,>({ entry }: Pick<EntryProps<T>, 'entry'>) => (
  <DeferredMount>
    <EmptyStateMessage
      gamepadIndex={0}
      text={useFacetMap(({ section }) => section.emptyStateMessage ?? '', [], [entry])}
    />
  </DeferredMount>
)
