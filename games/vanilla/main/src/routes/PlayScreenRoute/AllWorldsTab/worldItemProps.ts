import { useLocalization } from '@pallix/localization'
import { createStaticFacet, NO_VALUE, useFacetMap, type Facet } from '@pallix/vessa'
import { FeatureFlag, useFeatureFlag, type LanServerWorld, type LocalWorld } from '@vanilla/engine'
import { useLanWorldTags, useWorldTags, type WorldItemProps } from '@vanilla/ui'
import type { WorldActions } from './worldActions'

const never = createStaticFacet(false)

/** Calls an action with the world that now stands at an item's place. */
const withWorld =
  <World>(world: Facet<World>, act: (world: World) => void) =>
  () => {
    const current = world.get()
    if (current !== NO_VALUE) act(current)
  }

export interface LocalWorldItemProps {
  world: Facet<LocalWorld>
  /** The place among the player's own worlds, from 0. */
  index: number
  /** How many worlds of others stand before them. */
  indexOffset: Facet<number>
  totalNrOfWorlds: Facet<number>
  actions: WorldActions
}

/** What the row and the card of one of the player's own worlds have in common. */
export function useLocalWorldProps({
  world,
  index,
  indexOffset,
  totalNrOfWorlds,
  actions,
}: LocalWorldItemProps): WorldItemProps {
  const hasHardcoreMode = useFeatureFlag(FeatureFlag.HardcoreMode)
  return {
    id: useFacetMap(({ id }) => id, [], [world]),
    title: useFacetMap(({ name }) => name, [], [world]),
    tags: useWorldTags(world, hasHardcoreMode),
    imageSrc: useFacetMap(({ previewImgPath }) => previewImgPath, [], [world]),
    requiresCloudSync: useFacetMap(({ requiresCloudSync }) => requiresCloudSync, [], [world]),
    isHardcore: useFacetMap(
      ({ isHardcore }) => hasHardcoreMode && isHardcore,
      [hasHardcoreMode],
      [world],
    ),
    isMultiplayerWorld: useFacetMap(
      ({ isMultiplayerEnabled }) => isMultiplayerEnabled,
      [],
      [world],
    ),
    narrationIndex: useFacetMap((offset) => offset + index + 1, [index], [indexOffset]),
    containerListLength: totalNrOfWorlds,
    onWorldClick: withWorld(world, actions.play),
    onEdit: withWorld(world, actions.edit),
  }
}

export interface LanWorldItemProps {
  world: Facet<LanServerWorld>
  index: number
  totalNrOfWorlds: Facet<number>
  actions: WorldActions
}

/** What the row and the card of a world that somebody hosts nearby have in common. */
export function useLanWorldProps(
  { world, index, totalNrOfWorlds, actions }: LanWorldItemProps,
  namespace: string,
): WorldItemProps {
  const { t } = useLocalization(namespace)
  return {
    id: useFacetMap(({ id }) => id, [], [world]),
    title: useFacetMap(({ name }) => name, [], [world]),
    subtitle: useFacetMap(
      ({ ownerName }) => (ownerName ? t('.lanWorldOwner', [ownerName]) : ''),
      [t],
      [world],
    ),
    tags: useLanWorldTags(world),
    isMultiplayerWorld: never,
    totalAmountOfPlayers: useFacetMap(({ playerCount }) => playerCount, [], [world]),
    worldFull: useFacetMap(
      ({ playerCount, capacity }) => capacity > 0 && capacity === playerCount,
      [],
      [world],
    ),
    narrationIndex: index + 1,
    containerListLength: totalNrOfWorlds,
    onWorldClick: withWorld(world, actions.join),
  }
}
