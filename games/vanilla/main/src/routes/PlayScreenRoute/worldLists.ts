/*
 * Provides the local and the LAN worlds as facets, together with the sum of both. Components read
 * the lists through the hooks here, and pass the two results to the counting hook.
 */
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  FeatureFlag,
  lanServerWorldListFacet,
  localWorldListFacet,
  useFeatureFlag,
  type LanServerWorld,
  type LocalWorld,
} from '@vanilla/engine'

/** The player's own worlds, in the game's order. */
export function useLocalWorlds() {
  // One shared facet feeds all three values, so they always speak of the same state of the list.
  const list = useSharedFacet(localWorldListFacet)
  return {
    data: useFacetMap(({ localWorlds }) => localWorlds, [], [list]),
    isEmpty: useFacetMap(({ localWorlds }) => localWorlds.length < 1, [], [list]),
    alternativeStorageHasWorlds: useFacetMap(
      ({ otherStorageTypeHasWorlds }) => otherStorageTypeHasWorlds,
      [],
      [list],
    ),
  }
}

/**
 * One array for all, so that having no worlds is the same value each time and not a new one.
 */
const noWorlds: ArrayLike<LanServerWorld> = []

/** The worlds that others host nearby, as far as this game lists them. */
export function useLanServerWorlds(): Facet<ArrayLike<LanServerWorld>> {
  // With the flag off, or without a list from the game, the result is empty and never null.
  const isListed = useFeatureFlag(FeatureFlag.ListLanWorlds)
  return useFacetMap(
    ({ lanServerWorlds }) => (isListed && lanServerWorlds) || noWorlds,
    [isListed],
    [useSharedFacet(lanServerWorldListFacet)],
  )
}

/**
 * Three local and two LAN worlds give 5. LAN worlds that aren't listed add nothing when the list
 * comes from the hook above.
 */
export const useCountAllWorlds = (
  localWorlds: Facet<ArrayLike<LocalWorld>>,
  lanServerWorlds: Facet<ArrayLike<LanServerWorld>>,
): Facet<number> =>
  useFacetMap((local, lan) => local.length + lan.length, [], [localWorlds, lanServerWorlds])
