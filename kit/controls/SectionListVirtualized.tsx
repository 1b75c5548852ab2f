/*
 * Feeds a hundred generated sections to a virtualized list and reports the last pressed row. The
 * list hands its renderer a facet for an entry, which is either a header or a trophy; the row
 * component maps it to a name and calls back with that name, which ends up in the text above the
 * list.
 */
import { SectionListVirtualized, Typography, type SectionListEntry } from '@pallix/ui'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import { NO_VALUE, useFacetCallback, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import { Ground } from '../Ground'
import { Item } from '../Item'
import styles from './controls.module.css'

/** 5,000 rows: a hundred sections of 49 trophies, each with its header. */
const sections = Array.from({ length: 100 }, (_, section) => ({
  title: `Chapter ${section + 1}`,
  role: section % 2 ? ('success' as const) : ('neutral' as const),
  data: Array.from({ length: 49 }, (_, index) => `Trophy ${section + 1}.${index + 1}`),
}))

/** A long list of sections; pressing a row names it above the list. */
export default function SectionListsVirtualized() {
  const [opened, setOpened] = useFacetState('none')
  return (
    <Ground>
      <Typography type="body">{useFacetMap((name) => `Opened: ${name}`, [], [opened])}</Typography>
      <div className={styles.list}>
        <SectionListVirtualized
          data={sections}
          rowSizeInRem={7}
          containerSizePixels={useSizeInPixelsFacet(48)}
          gamepadAlias="trophies"
          renderItem={(entry) => <Trophy entry={entry} onOpen={setOpened} />}
        />
      </div>
    </Ground>
  )
}

interface TrophyProps {
  /**
   * A facet, so the entry can change while the row stays mounted; the row must derive from it and
   * not copy it once.
   */
  entry: Facet<SectionListEntry<string>>
  onOpen: (name: string) => void
}

function Trophy({ entry, onOpen }: TrophyProps) {
  // A header entry is not a trophy, so it yields NO_VALUE in place of a name.
  const name = useFacetMap((entry) => (entry.isHeader ? NO_VALUE : entry.data), [], [entry])
  return (
    <Item
      name={name}
      className={styles.cell}
      inputLegend="Open"
      onClick={useFacetCallback((name) => () => onOpen(name), [onOpen], [name])}
    />
  )
}
