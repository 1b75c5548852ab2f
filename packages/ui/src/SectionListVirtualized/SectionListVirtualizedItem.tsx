/*
 * Fills one reusable row of the virtualized list. The header and the record's content both stay
 * mounted, and isHeader of the current entry switches their display in opposite ways, so scrolling
 * changes facets instead of mounting anything. The narration is put together from the same entry,
 * but only when it is asked for.
 */
import type { ReactNode } from 'react'
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { NO_VALUE, useFacetMap, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { ListHeader } from '../ListHeader'
import type { SectionListEntry } from './entries'
import styles from './SectionListVirtualized.module.css'

interface ItemProps {
  entry: Facet<SectionListEntry<unknown>>
  /** The row for a record. */
  children: ReactNode
}

/** A row that is in turn a section's header and a record. Both are there, and one shows. */
export function SectionListVirtualizedItem({ entry, children }: ItemProps) {
  const { t } = useLocalization('SectionList')
  const getText = () => {
    // Read at the time of the call, so the text belongs to whatever entry the row holds then.
    // Without an entry there is nothing to say.
    const current = entry.get()
    if (current === NO_VALUE) return ''
    const { narrationTitle, narrationSuffix, sectionTitle, sectionIndex, numberOfSections } =
      current
    // The index counts from zero, so sectionIndex 1 of 3 sections is spoken as "2" and "3".
    const position = t('.groupNarration', [
      narrationTitle ?? sectionTitle,
      String(sectionIndex + 1),
      String(numberOfSections),
    ])
    return joinNarration(position, narrationSuffix)
  }
  // Also disables the focus group, since the record's content is still mounted in a header row and
  // must not take the focus there.
  const isHeader = useFacetMap((entry) => entry.isHeader, [], [entry])
  const display = useFacetMap((isHeader) => (isHeader ? 'none' : 'flex'), [], [isHeader])
  return (
    <NarrationContext getText={getText}>
      <FocusGroup disabled={isHeader} hidden={isHeader}>
        <SectionListVirtualizedItemHeader entry={entry} />
        <fast-div className={styles.part} style={{ display }}>
          {children}
        </fast-div>
      </FocusGroup>
    </NarrationContext>
  )
}

function SectionListVirtualizedItemHeader({ entry }: Pick<ItemProps, 'entry'>) {
  const display = useFacetMap((entry) => (entry.isHeader ? 'flex' : 'none'), [], [entry])
  // A title that does not show has no need to follow.
  const title = useFacetMap(
    (entry) => (entry.isHeader ? entry.sectionTitle : NO_VALUE),
    [],
    [entry],
  )
  // Held back for records like the title, because only header entries are asked for a role.
  const role = useFacetMap((entry) => (entry.isHeader ? entry.role : NO_VALUE), [], [entry])
  return (
    <fast-div className={clsx(styles.part, styles.header)} style={{ display }}>
      <ListHeader label={title} role={role} />
    </fast-div>
  )
}
