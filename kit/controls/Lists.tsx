/*
 * Shows a flat list of 300 records, a grid of 20 and a list in sections, one below the other. All
 * three take plain arrays of strings and hand each record to renderItem as a facet, which Row then
 * shows and narrates. The records are made up by names, so nothing is loaded and pressing a row
 * changes nothing.
 */
import {
  FlatList,
  GridList,
  ListHeader,
  ListItem,
  SectionList,
  Typography,
  type SectionListSection,
} from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * Counts from 1 although the index starts at 0: names(3, 'World') gives 'World 1', 'World 2' and
 * 'World 3'. With three columns, the grid's 20 slots make six full rows and a last one of two.
 */
const names = (count: number, word: string) =>
  Array.from({ length: count }, (_, index) => `${word} ${index + 1}`)

/**
 * Two of the sections are empty, one without an emptyStateMessage and one with it, so both cases
 * of a section without records stand between two filled ones.
 */
const friends: SectionListSection<string>[] = [
  { title: 'Online', role: 'success', data: names(4, 'Builder') },
  { title: 'Nobody sees this', role: 'neutral', data: [] },
  { title: 'Invited', role: 'neutral', data: [], emptyStateMessage: 'You have not invited anyone' },
  { title: 'Offline', role: 'neutral', data: names(40, 'Miner') },
]

const doNothing = () => {}

/** The three lists that mount all of their records, a few in each frame. */
export default function Lists() {
  return (
    <Ground>
      <div className={styles.lists}>
        <FlatList
          data={names(300, 'World')}
          header={<Typography type="body">300 worlds</Typography>}
          itemSeparator={<Spacing size={2} />}
          renderItem={({ itemFacet }) => <Row name={itemFacet} />}
        />
        <Spacing size={6} />
        <GridList
          data={names(20, 'Slot')}
          columns={3}
          itemSeparatorHorizontal={<Spacing size={2} />}
          itemSeparatorVertical={<Spacing size={2} />}
          renderItem={({ itemFacet }) => <Row name={itemFacet} />}
        />
        <Spacing size={6} />
        <SectionList
          data={friends}
          sectionSeparator={<Spacing size={4} />}
          renderSectionHeader={(title, role) => <ListHeader label={title} role={role} />}
          renderItem={({ itemFacet }) => <Row name={itemFacet} />}
        />
      </div>
    </Ground>
  )
}

/**
 * Takes the name as a facet, as renderItem supplies it, and passes that same facet to the
 * narration and to the text, so the two cannot differ.
 */
function Row({ name }: { name: Facet<string> }) {
  return (
    <ListItem>
      <ListItem.Action narrationText={name} inputLegend="Open" onClick={doNothing}>
        <ListItem.Main>
          <Typography type="body">{name}</Typography>
        </ListItem.Main>
      </ListItem.Action>
    </ListItem>
  )
}
