/*
 * Draws the worlds as rows by giving WorldBlocks a frame and one render function for each kind of
 * world. The items are components, as hooks supply their props.
 */
import { useFacetMap } from '@pallix/vessa'
import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { WorldListItem } from '@vanilla/ui'
import { WorldBlocks, type WorldBlocksProps, type WorldItem, type WorldsProps } from './WorldBlocks'
import { useLanWorldProps, useLocalWorldProps } from './worldItemProps'
import styles from './worlds.module.css'

/** The worlds in rows. */
export const WorldList = (props: WorldsProps) => (
  <WorldBlocks
    {...props}
    Frame={Rows}
    renderLanWorld={(item) => <LanWorldItem {...item} />}
    renderLocalWorld={(item) => <LocalWorldItem {...item} />}
  />
)

/**
 * The ref has to reach this element: the block around it passes the same ref to its FocusGroup as
 * the area.
 */
const Rows: WorldBlocksProps['Frame'] = ({ innerRef, children }) => (
  <div ref={innerRef} className={styles.rows}>
    {children}
  </div>
)

/**
 * Adds the file size and the time of the last save to the shared props; rows for LAN worlds are
 * given neither.
 */
function LocalWorldItem(item: WorldItem<LocalWorld>) {
  const { world } = item
  return (
    <WorldListItem
      {...useLocalWorldProps(item)}
      fileSize={useFacetMap(({ fileSize }) => fileSize, [], [world])}
      lastSaved={useFacetMap(({ lastSaved }) => lastSaved, [], [world])}
    />
  )
}

const LanWorldItem = (item: WorldItem<LanServerWorld>) => (
  <WorldListItem {...useLanWorldProps(item, 'WorldList')} />
)
