import { Map, useFacetMap } from '@pallix/vessa'
import { WorldCard } from '@vanilla/ui'
import { useCountAllWorlds } from '../worldLists'
import {
  useLanWorldProps,
  useLocalWorldProps,
  type LanWorldItemProps,
  type LocalWorldItemProps,
} from './worldItemProps'
import type { WorldsProps } from './WorldList'
import styles from './worlds.module.css'

/** The worlds in cards, four to a line: first those that others host nearby, then the player's own. */
export function WorldGrid({ localWorlds, lanWorlds, actions }: WorldsProps) {
  const count = useCountAllWorlds(localWorlds, lanWorlds)
  const numberOfLanWorlds = useFacetMap(({ length }) => length, [], [lanWorlds])
  return (
    <div className={styles.cards}>
      <Map array={lanWorlds}>
        {(world, index) => (
          <WorldCard.Place>
            <LanWorldCardItem
              world={world}
              index={index}
              totalNrOfWorlds={count}
              actions={actions}
            />
          </WorldCard.Place>
        )}
      </Map>
      <Map array={localWorlds}>
        {(world, index) => (
          <WorldCard.Place>
            <LocalWorldCardItem
              world={world}
              index={index}
              indexOffset={numberOfLanWorlds}
              totalNrOfWorlds={count}
              actions={actions}
            />
          </WorldCard.Place>
        )}
      </Map>
    </div>
  )
}

const LocalWorldCardItem = (props: LocalWorldItemProps) => (
  <WorldCard {...useLocalWorldProps(props)} />
)

const LanWorldCardItem = (props: LanWorldItemProps) => (
  <WorldCard {...useLanWorldProps(props, 'WorldGrid')} />
)
