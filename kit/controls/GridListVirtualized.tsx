/*
 * Feeds a virtualized grid from a facet whose length the buttons change. A press in the grid
 * travels from World through onOpen into the opened facet, which the text beside the buttons
 * shows.
 */
import { Button, GridListVirtualized, Typography } from '@pallix/ui'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import { useFacetCallback, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import { Ground } from '../Ground'
import { Item } from '../Item'
import styles from './controls.module.css'

/**
 * Built once when the module loads; index 0 is "World 1", so the last is "World 5000".
 */
const worlds = Array.from({ length: 5000 }, (_, index) => `World ${index + 1}`)

/** Five thousand worlds, three in a row; pressing one names it above the list. */
export default function GridListsVirtualized() {
  const [count, setCount] = useFacetState(worlds.length)
  const [opened, setOpened] = useFacetState('none')
  // The slice starts at the front, so the same worlds stay first at any count. With three columns,
  // 0 leaves only the empty message, 2 does not fill a row, and 50 makes 17 rows with two worlds
  // in the last.
  const shown = useFacetMap((count) => worlds.slice(0, count), [], [count])
  return (
    <Ground>
      <div className={styles.row}>
        {[0, 2, 50, 5000].map((count) => (
          <Button key={count} onClick={() => setCount(count)}>
            {String(count)}
          </Button>
        ))}
        <Typography type="body">
          {useFacetMap((name) => `Opened: ${name}`, [], [opened])}
        </Typography>
      </div>
      <div className={styles.list}>
        <GridListVirtualized
          data={shown}
          columnCount={3}
          rowSizeRem={6}
          spacingSize={2}
          containerSizePixels={useSizeInPixelsFacet(48)}
          emptyMessage={<Typography type="body">Nothing here yet</Typography>}
          renderItem={({ item, isHidden }) => (
            <World name={item} isHidden={isHidden} onOpen={setOpened} />
          )}
        />
      </div>
    </Ground>
  )
}

/**
 * Name and visibility arrive as facets, as renderItem hands them over, so they have to be mapped
 * and can't be read directly.
 */
interface WorldProps {
  name: Facet<string>
  isHidden: Facet<boolean>
  onOpen: (name: string) => void
}

/**
 * The callback takes the name from the facet, so a press reports the world that the cell stands
 * for at that moment. A hidden cell keeps its room, as visibility does not affect layout; the
 * empty string removes the inline style again.
 */
function World({ name, isHidden, onOpen }: WorldProps) {
  return (
    <Item
      name={name}
      className={styles.cell}
      style={{ visibility: useFacetMap((isHidden) => (isHidden ? 'hidden' : ''), [], [isHidden]) }}
      hidden={isHidden}
      inputLegend="Open"
      onClick={useFacetCallback((name) => () => onOpen(name), [onOpen], [name])}
    />
  )
}
