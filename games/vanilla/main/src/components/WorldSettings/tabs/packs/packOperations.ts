import { PackType, type ResourcePack, type WorldPacksData } from '@vanilla/engine'
import { createContext, useContext } from 'react'

/** The lists between which packs go. "vantals" holds those of the store subscription. */
export type PackCollectionKey = 'active' | 'available' | 'vantals'

export type PackOperation = 'activate' | 'remove'

/** Where the focus goes when a list has become empty, for each list that a tab shows. */
export type PackListGamepadAliases = {
  [Key in PackCollectionKey]?: {
    /** The button of the tab that shows the list. */
    tabsAlias: string
    /** The message in place of the list: for those who listen. */
    emptyStateMessageAlias: string
  }
}

/** Tells a row which list it stands in. */
export const PackCollectionKeyContext = createContext<PackCollectionKey | null>(null)
export const usePackCollectionKey = () => useContext(PackCollectionKeyContext)

/** The name by which a pack's button takes the focus. */
export const createPackActionGamepadAlias = (operation: PackOperation, id: string) =>
  `${operation}-${id}`

/** The kinds of packs that a world has. */
export type WorldPackType = PackType.Resource | PackType.Behavior

const nothing: ArrayLike<ResourcePack> = []

export function getPacks(packs: WorldPacksData, type: WorldPackType, key: PackCollectionKey) {
  const isResource = type === PackType.Resource
  switch (key) {
    case 'active':
      return isResource ? packs.activeTexturePacks : packs.activeBehaviorPacks
    case 'available':
      return isResource ? packs.availableTexturePacks : packs.availableBehaviorPacks
    case 'vantals':
      return isResource ? packs.vantalsTexturePacks : nothing
  }
}
