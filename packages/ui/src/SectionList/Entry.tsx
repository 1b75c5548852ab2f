import { useState } from 'react'
import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { EmptyStateMessage } from '../EmptyStateMessage'
import { BetweenRows, readIndex } from '../ScrollViewContainer'
import { HEADER, type SectionEntry } from './entries'
import type { SectionListProps } from './types'

interface EntryProps<T> extends Pick<
  SectionListProps<T>,
  'itemSeparator' | 'sectionSeparator' | 'renderItem' | 'renderSectionHeader'
> {
  entry: Facet<SectionEntry<T>>
  /** The place of the first section. */
  firstSection: number
}

/** A record, or the header of a section. Whoever comes from another section hears which this is. */
export function Entry<T>({ entry, firstSection, ...props }: EntryProps<T>) {
  const { t } = useLocalization('SectionList')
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
  const sectionIndexFacet = useFacetMap(
    ({ position }) => position + firstSection,
    [firstSection],
    [entry],
  )
  const listLengthFacet = useFacetMap(({ section }) => section.data.length, [], [entry])
  const itemFacet = useFacetMap(({ section, index }) => section.data[index], [], [entry])
  const [isHeader] = useState(() => indexFacet.get() === HEADER)
  return (
    <NarrationContext text={narrationText}>
      {isHeader ? (
        <Header entry={entry} listLengthFacet={listLengthFacet} {...props} />
      ) : (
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

interface HeaderProps<T> extends Omit<EntryProps<T>, 'firstSection'> {
  listLengthFacet: Facet<number>
}

/** What stands above a section's records, and the message that there are none. */
function Header<T>({
  entry,
  listLengthFacet,
  itemSeparator,
  sectionSeparator,
  renderSectionHeader,
}: HeaderProps<T>) {
  const position = useFacetMap(({ position }) => position, [], [entry])
  return (
    <>
      {sectionSeparator && <BetweenRows index={position}>{sectionSeparator}</BetweenRows>}
      {renderSectionHeader(
        useFacetMap(({ section }) => section.title, [], [entry]),
        useFacetMap(({ section }) => section.role, [], [entry]),
      )}
      {itemSeparator}
      <Mount when={listLengthFacet} condition={0}>
        <DeferredMount>
          <EmptyStateMessage
            gamepadIndex={0}
            text={useFacetMap(({ section }) => section.emptyStateMessage ?? '', [], [entry])}
          />
        </DeferredMount>
      </Mount>
    </>
  )
}
