/*
 * Draws the nearby worlds and then the player's own in one list, as cards or rows depending on the
 * route. Both groups are read from shared facets and mapped to the same kind of item, and a
 * combined count and running number make them one list for narration. A press or an edit only
 * writes a line of text at the top.
 */
import { DeferredMountProvider } from '@pallix/deferred-mount'
import { useRouteParams } from '@pallix/router'
import { Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import {
  createStaticFacet,
  Map,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  FeatureFlag,
  lanServerWorldListFacet,
  localWorldListFacet,
  useFeatureFlag,
  type LanServerWorld,
  type LocalWorld,
} from '@vanilla/engine'
import { useLanWorldTags, useWorldTags, WorldCard, WorldCards, WorldListItem } from '@vanilla/ui'
import type { ReactNode } from 'react'
import { Ground } from '../Ground'
import scene from './images/scene.png'
import styles from './controls.module.css'

/**
 * The worlds of the stand-in game, as cards or, with `?at=/kit/Worlds/rows`, as rows. How quick many
 * of them are can be seen with `?situation=500-worlds`.
 */
export default function Worlds() {
  const [pressed, setPressed] = useFacetState('nothing')
  // The unwrapped value need not be an object, which is why its type is checked before `screen` is
  // read. Anything but `rows` ends in cards.
  const params = useFacetUnwrap(useRouteParams<{ screen?: string }>())
  // A component chosen at run time needs a capital letter, or JSX would take it for an element's
  // name.
  const Item = typeof params === 'object' && params.screen === 'rows' ? WorldListItem : WorldCard

  const local = useSharedFacet(localWorldListFacet)
  const lan = useSharedFacet(lanServerWorldListFacet)
  const own = useFacetMap(({ localWorlds }) => localWorlds, [], [local])
  // A missing list becomes an empty one, so the length and the `Map` below can rely on an array.
  const nearby = useFacetMap(({ lanServerWorlds }) => lanServerWorlds ?? [], [], [lan])
  // Serves as the offset of the own worlds, which are drawn after the nearby ones.
  const numberOfNearby = useFacetMap(({ length }) => length, [], [nearby])
  // The length of both groups together. Each item gets this total and not that of its own group.
  const count = useFacetMap((own, nearby) => own.length + nearby.length, [], [own, nearby])

  // Spread into each world, whichever group it belongs to.
  const common = { Item, count, onPress: setPressed }
  // Has to follow `Item`, since cards and rows each need their own wrapper.
  const Place = Item === WorldCard ? WorldCard.Place : RowPlace
  return (
    <Ground>
      <Typography type="body">
        {useFacetMap((name) => `Pressed: ${name}`, [], [pressed])}
      </Typography>
      <div className={styles.worlds}>
        <ScrollView>
          <DeferredMountProvider>
            <WorldCards className={styles.worldPlaces}>
              <Map array={nearby}>
                {(world, index) => (
                  <Place>
                    <NearbyWorld {...common} world={world} index={index} />
                  </Place>
                )}
              </Map>
              <Map array={own}>
                {(world, index) => (
                  <Place>
                    <OwnWorld {...common} world={world} index={index} offset={numberOfNearby} />
                  </Place>
                )}
              </Map>
            </WorldCards>
          </DeferredMountProvider>
        </ScrollView>
      </div>
    </Ground>
  )
}

/** A row's content waits for its turn by itself. */
function RowPlace({ children }: { children: ReactNode }) {
  return <div className={styles.worldRow}>{children}</div>
}

/**
 * `World` is the only thing that differs between the two groups; the rest of the props is the same
 * for both.
 */
interface WorldProps<World> {
  Item: typeof WorldCard | typeof WorldListItem
  world: Facet<World>
  /**
   * Counts from 0 within the world's own group, not within the whole list.
   */
  index: number
  count: Facet<number>
  onPress: (what: string) => void
}

const no = createStaticFacet(false)
/**
 * Two players with the same picture, shown only on the second nearby world, so items with and
 * without faces can be compared.
 */
const faces = [{ img: scene }, { img: scene }]

/**
 * A world is full when players equal capacity, but only for a capacity above 0: 8 of 8 is full, 0
 * of 0 is not. As this group comes first, its narration number is simply `index + 1`.
 */
function NearbyWorld({ Item, world, index, count, onPress }: WorldProps<LanServerWorld>) {
  // Kept as a facet for the title and read with `get` only at the press, so the reported name is
  // the current one.
  const name = useFacetMap(({ name }) => name, [], [world])
  return (
    <Item
      id={useFacetMap(({ id }) => id, [], [world])}
      title={name}
      subtitle={useFacetMap(({ ownerName }) => ownerName, [], [world])}
      tags={useLanWorldTags(world)}
      totalAmountOfPlayers={useFacetMap(({ playerCount }) => playerCount, [], [world])}
      worldFull={useFacetMap(
        ({ playerCount, capacity }) => capacity > 0 && playerCount === capacity,
        [],
        [world],
      )}
      isMultiplayerWorld={no}
      narrationIndex={index + 1}
      playersOnline={index === 1 ? faces : undefined}
      containerListLength={count}
      onWorldClick={() => onPress(`join ${String(name.get())}`)}
    />
  )
}

/**
 * The narration number continues after the nearby worlds: with two of those, the first own world
 * has offset 2 and index 0 and becomes number 3. `index` is a plain number and so stands among the
 * dependencies, while the offset is a facet.
 */
function OwnWorld({
  Item,
  world,
  index,
  count,
  offset,
  onPress,
}: WorldProps<LocalWorld> & { offset: Facet<number> }) {
  // A plain value and not a facet, so it has to be listed as a dependency where `isHardcore` is
  // worked out. With the flag off, no world is marked as hardcore.
  const hasHardcoreMode = useFeatureFlag(FeatureFlag.HardcoreMode)
  const name = useFacetMap(({ name }) => name, [], [world])
  return (
    <Item
      id={useFacetMap(({ id }) => id, [], [world])}
      title={name}
      imageSrc={useFacetMap(({ previewImgPath }) => previewImgPath, [], [world])}
      requiresCloudSync={useFacetMap(({ requiresCloudSync }) => requiresCloudSync, [], [world])}
      isHardcore={useFacetMap(
        ({ isHardcore }) => hasHardcoreMode && isHardcore,
        [hasHardcoreMode],
        [world],
      )}
      tags={useWorldTags(world, hasHardcoreMode)}
      isMultiplayerWorld={useFacetMap(
        ({ isMultiplayerEnabled }) => isMultiplayerEnabled,
        [],
        [world],
      )}
      fileSize={useFacetMap(({ fileSize }) => fileSize, [], [world])}
      lastSaved={useFacetMap(({ lastSaved }) => lastSaved, [], [world])}
      narrationIndex={useFacetMap((offset) => offset + index + 1, [index], [offset])}
      containerListLength={count}
      onWorldClick={() => onPress(`play ${String(name.get())}`)}
      onEdit={(id) => onPress(`edit ${id}`)}
    />
  )
}
