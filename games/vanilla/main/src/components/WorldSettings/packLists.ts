import { find, some } from '@pallix/gameface-hacks'
import type { ResourcePack, WorldPacksData } from '@vanilla/engine'

/** The name that the first list with the pack has for it. */
export function getPackName(packId: string, lists: readonly ArrayLike<ResourcePack>[]) {
  for (const list of lists) {
    const pack = find(list, ({ id }) => id === packId)
    if (pack?.name) return pack.name
  }
  return 'Pack'
}

/** The row of a pack that has just gone is there until the game's answer, and takes presses. */
export function isPackActive(packs: WorldPacksData, packId: string) {
  const isIt = ({ id }: ResourcePack) => id === packId
  return some(packs.activeTexturePacks, isIt) || some(packs.activeBehaviorPacks, isIt)
}
