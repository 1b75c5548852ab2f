/*
 * Moves a world's packs between the active and the inactive lists and changes their order. Each
 * change looks the pack up by its id and then assigns new arrays, never altering the old ones;
 * worlds begin with the same shared arrays for the global and the subscription packs, so a change
 * in place would reach all of them. An id that isn't found changes nothing. Global packs are in
 * none of the lists searched here, so they can't be moved.
 */
import type { ResourcePack, WorldPacksData } from '@vanilla/engine'
import type { Own } from '../live'
import {
  caves,
  glass,
  globalTexturePacks,
  lanterns,
  meadow,
  rays,
  stones,
  tides,
  trains,
  vantalsTexturePacks,
  wings,
  wolves,
} from './packCatalogue'

/** What each world begins with. */
export const firstPacks = (): Own<WorldPacksData> => ({
  activeTexturePacks: [meadow, glass, caves],
  availableTexturePacks: [lanterns, rays, stones, wings],
  activeBehaviorPacks: [],
  availableBehaviorPacks: [tides, wolves, trains],
  globalTexturePacks,
  vantalsTexturePacks,
  sharedPacks: false,
  vantalsPlusSupported: true,
})

/**
 * Maps each key to its own name if it holds packs and to `never` if not, then gathers the names in
 * a union. Flags such as `sharedPacks` drop out.
 */
type PackList = {
  [Key in keyof WorldPacksData]: WorldPacksData[Key] extends ArrayLike<ResourcePack> ? Key : never
}[keyof WorldPacksData]

/**
 * The order matters, here and in `active`: `activate` and `deactivate` pick their target by
 * position.
 */
const inactive: readonly PackList[] = [
  'availableTexturePacks',
  'vantalsTexturePacks',
  'availableBehaviorPacks',
]
const active: readonly PackList[] = ['activeTexturePacks', 'activeBehaviorPacks']

/**
 * Returns the name of the list along with the pack, since callers have to take it out of there.
 * The first match wins.
 */
function find(packs: WorldPacksData, lists: readonly PackList[], id: string) {
  for (const list of lists) {
    const pack = Array.from(packs[list]).find((pack) => pack.id === id)
    if (pack) return { list, pack }
  }
}
const without = (list: ArrayLike<ResourcePack>, id: string) =>
  Array.from(list).filter((pack) => pack.id !== id)

export const findInactive = (packs: WorldPacksData, id: string) => find(packs, inactive, id)?.pack

export function activate(packs: WorldPacksData, id: string) {
  const found = find(packs, inactive, id)
  if (!found) return
  const target = found.list === 'availableBehaviorPacks' ? active[1] : active[0]
  packs[found.list] = without(packs[found.list], id)
  // A newly activated pack goes to the front: `lanterns` comes before `meadow`, `glass` and
  // `caves`.
  packs[target] = [found.pack, ...Array.from(packs[target])]
}

/** Back to the list that it came from. */
export function deactivate(packs: WorldPacksData, id: string) {
  const found = find(packs, active, id)
  if (!found) return
  // An active list doesn't keep where a pack came from, so the catalogue is asked.
  const isOfStore = vantalsTexturePacks.some((pack) => pack.id === id)
  const home =
    found.list === 'activeBehaviorPacks' ? inactive[2] : isOfStore ? inactive[1] : inactive[0]
  packs[found.list] = without(packs[found.list], id)
  packs[home] = [...Array.from(packs[home]), found.pack]
}

/**
 * `toIndex` counts in the list without the pack. Moving `meadow` to 2 in meadow, glass, caves
 * gives glass, caves, meadow; a larger index also puts it last.
 */
export function changePriority(packs: WorldPacksData, id: string, toIndex: number) {
  const found = find(packs, active, id)
  if (!found) return
  const others = without(packs[found.list], id)
  packs[found.list] = [...others.slice(0, toIndex), found.pack, ...others.slice(toIndex)]
}
