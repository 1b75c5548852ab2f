import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { WorldCard, WorldCards } from '@vanilla/ui'
import {
  WorldBlocks,
  type WorldBlocksProps,
  type WorldPlace,
  type WorldsProps,
} from './WorldBlocks'
import { useLanWorldProps, useLocalWorldProps, useWorldAt } from './worldItemProps'
import styles from './worlds.module.css'

/** The worlds in cards, four to a line. */
export const WorldGrid = (props: WorldsProps) => (
  <WorldBlocks
    {...props}
    Frame={Cards}
    renderLanWorld={(place) => (
      <WorldCard.Place>
        <LanWorldCardItem {...place} />
      </WorldCard.Place>
    )}
    renderLocalWorld={(place) => (
      <WorldCard.Place>
        <LocalWorldCardItem {...place} />
      </WorldCard.Place>
    )}
  />
)

const Cards: WorldBlocksProps['Frame'] = (props) => (
  <WorldCards {...props} className={styles.cards} />
)

const LocalWorldCardItem = (place: WorldPlace<LocalWorld>) => (
  <WorldCard {...useLocalWorldProps(useWorldAt(place), place)} />
)

const LanWorldCardItem = (place: WorldPlace<LanServerWorld>) => (
  <WorldCard {...useLanWorldProps(useWorldAt(place), place, 'WorldGrid')} />
)
