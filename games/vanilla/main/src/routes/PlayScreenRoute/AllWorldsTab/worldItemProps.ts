/*
 * Maps a world facet to the props that a world item takes, once for the player's own worlds and
 * once for LAN worlds. Both hooks derive a facet for each changing property and pass position and
 * list length on for narration. Clicks go through withWorld, which hands the world's current value
 * to the shared actions.
 */
import { useLocalization } from '@pallix/localization'
import { createStaticFacet, NO_VALUE, useFacetMap, type Facet } from '@pallix/vessa'
import { FeatureFlag, useFeatureFlag, type LanServerWorld, type LocalWorld } from '@vanilla/engine'
import { useLanWorldTags, useWorldTags, type WorldItemProps } from '@vanilla/ui'
import type { WorldItem } from './WorldBlocks'

/**
 * One constant facet serves all LAN items, as its value doesn't depend on the world.
 */
const never = createStaticFacet(false)

/**
 * The world is read when the click comes and not when the item renders, so the action gets the
 * latest value. While the facet has no value, the click does nothing.
 */
const withWorld =
  <World>(world: Facet<World>, act: (world: World) => void) =>
  () => {
    const current = world.get()
    if (current !== NO_VALUE) act(current)
  }

/** What the row and the card of one of the player's own worlds have in common. */
export function useLocalWorldProps({
  world,
  position,
  totalNrOfWorlds,
  actions,
}: WorldItem<LocalWorld>): WorldItemProps {
  // With the flag off, isHardcore is false even for a world that is marked as hardcore, and
  // useWorldTags is told the same.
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
    narrationIndex: position,
    containerListLength: totalNrOfWorlds,
    onWorldClick: withWorld(world, actions.play),
    onEdit: withWorld(world, actions.edit),
  }
}

/** What the row and the card of a world that somebody hosts nearby have in common. */
export function useLanWorldProps(
  { world, position, totalNrOfWorlds, actions }: WorldItem<LanServerWorld>,
  namespace: string,
): WorldItemProps {
  // The namespace comes from the caller, and each one that is passed needs a lanWorldOwner text.
  const { t } = useLocalization(namespace)
  // A capacity of 0 never counts as full: 0 of 0 players is not full, 8 of 8 is. A world without
  // an owner name gets an empty subtitle.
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
    narrationIndex: position,
    containerListLength: totalNrOfWorlds,
    onWorldClick: withWorld(world, actions.join),
  }
}
