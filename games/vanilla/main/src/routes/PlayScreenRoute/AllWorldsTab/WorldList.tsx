import { Spacing } from '@pallix/ui-primitive'
import { Map, Mount, useFacetMap, type Facet } from '@pallix/vessa'
import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { WorldListItem } from '@vanilla/ui'
import { useCountAllWorlds } from '../worldLists'
import type { WorldActions } from './worldActions'
import {
  useLanWorldProps,
  useLocalWorldProps,
  type LanWorldItemProps,
  type LocalWorldItemProps,
} from './worldItemProps'
import styles from './worlds.module.css'

export interface WorldsProps {
  localWorlds: Facet<readonly LocalWorld[]>
  lanWorlds: Facet<readonly LanServerWorld[]>
  actions: WorldActions
}

/** The worlds in rows: first those that others host nearby, then the player's own. */
export function WorldList({ localWorlds, lanWorlds, actions }: WorldsProps) {
  const count = useCountAllWorlds(localWorlds, lanWorlds)
  const numberOfLanWorlds = useFacetMap(({ length }) => length, [], [lanWorlds])
  const hasLanWorlds = useFacetMap((count) => count > 0, [], [numberOfLanWorlds])
  return (
    <div className={styles.rows}>
      <Map array={lanWorlds}>
        {(world, index) => (
          <>
            {index > 0 && <Spacing size={2} />}
            <LanWorldItem world={world} index={index} totalNrOfWorlds={count} actions={actions} />
          </>
        )}
      </Map>
      <Map array={localWorlds}>
        {(world, index) => (
          <>
            <Mount when={index > 0 || hasLanWorlds}>
              <Spacing size={2} />
            </Mount>
            <LocalWorldItem
              world={world}
              index={index}
              indexOffset={numberOfLanWorlds}
              totalNrOfWorlds={count}
              actions={actions}
            />
          </>
        )}
      </Map>
    </div>
  )
}

function LocalWorldItem(props: LocalWorldItemProps) {
  const { world } = props
  return (
    <WorldListItem
      {...useLocalWorldProps(props)}
      fileSize={useFacetMap(({ fileSize }) => fileSize, [], [world])}
      lastSaved={useFacetMap(({ lastSaved }) => lastSaved, [], [world])}
    />
  )
}

const LanWorldItem = (props: LanWorldItemProps) => (
  <WorldListItem {...useLanWorldProps(props, 'WorldList')} />
)
