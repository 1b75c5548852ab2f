import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap } from '@pallix/vessa'
import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { WorldListItem } from '@vanilla/ui'
import {
  WorldBlocks,
  type WorldBlocksProps,
  type WorldPlace,
  type WorldsProps,
} from './WorldBlocks'
import { useLanWorldProps, useLocalWorldProps, useWorldAt } from './worldItemProps'
import styles from './worlds.module.css'

/** The worlds in rows. */
export const WorldList = (props: WorldsProps) => (
  <WorldBlocks
    {...props}
    Frame={Rows}
    renderLanWorld={(place) => (
      <>
        {place.position > 0 && <Spacing size={2} />}
        <LanWorldItem {...place} />
      </>
    )}
    renderLocalWorld={(place) => (
      <>
        {place.position > 0 && <Spacing size={2} />}
        <LocalWorldItem {...place} />
      </>
    )}
  />
)

const Rows: WorldBlocksProps['Frame'] = ({ innerRef, children }) => (
  <div ref={innerRef} className={styles.rows}>
    {children}
  </div>
)

function LocalWorldItem(place: WorldPlace<LocalWorld>) {
  const world = useWorldAt(place)
  return (
    <WorldListItem
      {...useLocalWorldProps(world, place)}
      fileSize={useFacetMap(({ fileSize }) => fileSize, [], [world])}
      lastSaved={useFacetMap(({ lastSaved }) => lastSaved, [], [world])}
    />
  )
}

const LanWorldItem = (place: WorldPlace<LanServerWorld>) => (
  <WorldListItem {...useLanWorldProps(useWorldAt(place), place, 'WorldList')} />
)
