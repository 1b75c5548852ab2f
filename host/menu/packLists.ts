import type { ResourcePack, WorldPacksData } from '@vanilla/engine'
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
export const firstPacks = (): WorldPacksData => ({
  activeTexturePacks: [meadow, glass, caves],
  availableTexturePacks: [lanterns, rays, stones, wings],
  activeBehaviorPacks: [],
  availableBehaviorPacks: [tides, wolves, trains],
  globalTexturePacks,
  vantalsTexturePacks,
  sharedPacks: false,
  vantalsPlusSupported: true,
})

type PackList = {
  [Key in keyof WorldPacksData]: WorldPacksData[Key] extends readonly ResourcePack[] ? Key : never
}[keyof WorldPacksData]

const inactive: readonly PackList[] = [
  'availableTexturePacks',
  'vantalsTexturePacks',
  'availableBehaviorPacks',
]
const active: readonly PackList[] = ['activeTexturePacks', 'activeBehaviorPacks']

function find(packs: WorldPacksData, lists: readonly PackList[], id: string) {
  const list = lists.find((list) => packs[list].some((pack) => pack.id === id))
  return list && { list, pack: packs[list].find((pack) => pack.id === id)! }
}
const without = (list: readonly ResourcePack[], id: string) => list.filter((pack) => pack.id !== id)

export const findInactive = (packs: WorldPacksData, id: string) => find(packs, inactive, id)?.pack

export function activate(packs: WorldPacksData, id: string) {
  const found = find(packs, inactive, id)
  if (!found) return
  const target = found.list === 'availableBehaviorPacks' ? active[1] : active[0]
  packs[found.list] = without(packs[found.list], id)
  packs[target] = [found.pack, ...packs[target]]
}

/** Back to the list that it came from. */
export function deactivate(packs: WorldPacksData, id: string) {
  const found = find(packs, active, id)
  if (!found) return
  const isOfStore = vantalsTexturePacks.some((pack) => pack.id === id)
  const home =
    found.list === 'activeBehaviorPacks' ? inactive[2] : isOfStore ? inactive[1] : inactive[0]
  packs[found.list] = without(packs[found.list], id)
  packs[home] = [...packs[home], found.pack]
}

export function changePriority(packs: WorldPacksData, id: string, toIndex: number) {
  const found = find(packs, active, id)
  if (!found) return
  const others = without(packs[found.list], id)
  packs[found.list] = [...others.slice(0, toIndex), found.pack, ...others.slice(toIndex)]
}
