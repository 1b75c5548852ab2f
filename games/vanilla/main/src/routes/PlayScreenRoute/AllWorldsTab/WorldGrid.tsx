/*
 * Draws the worlds as cards by giving WorldBlocks a frame and one render function for each kind of
 * world. WorldBlocks decides which worlds are drawn and where; the card items turn each into the
 * props of a WorldCard.
 */
import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { WorldCard, WorldCards } from '@vanilla/ui'
import { WorldBlocks, type WorldBlocksProps, type WorldItem, type WorldsProps } from './WorldBlocks'
import { useLanWorldProps, useLocalWorldProps } from './worldItemProps'
import styles from './worlds.module.css'

/** The worlds in cards, four to a line. */
export const WorldGrid = (props: WorldsProps) => (
  <WorldBlocks
    {...props}
    Frame={Cards}
    renderLanWorld={(item) => (
      <WorldCard.Place>
        <LanWorldCardItem {...item} />
      </WorldCard.Place>
    )}
    renderLocalWorld={(item) => (
      <WorldCard.Place>
        <LocalWorldCardItem {...item} />
      </WorldCard.Place>
    )}
  />
)

const Cards: WorldBlocksProps['Frame'] = (props) => (
  <WorldCards {...props} className={styles.cards} />
)

/**
 * A component of its own because the props come from a hook, which the plain render functions
 * above must not call themselves.
 */
const LocalWorldCardItem = (item: WorldItem<LocalWorld>) => (
  <WorldCard {...useLocalWorldProps(item)} />
)

const LanWorldCardItem = (item: WorldItem<LanServerWorld>) => (
  <WorldCard {...useLanWorldProps(item, 'WorldGrid')} />
)
