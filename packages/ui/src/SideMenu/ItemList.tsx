import type { ReactNode } from 'react'
import { KeyedRows } from '@pallix/gamepad-visual'
import { useFacetMap, type Facet, type KeyedMapProps } from '@pallix/vessa'
import { keyOfPlace, readIndex } from '../ScrollViewContainer'
import { ItemListCount, ItemListIndex } from './contexts'

export interface SideMenuItemProps<T> {
  item: Facet<T>
  /** The place at which the entry was drawn. */
  index: number
  /** The place in the numbering that several lists can share. */
  gamepadIndex: number
  focusGridIndex: number
}

export interface SideMenuItemListProps<T> {
  items: Facet<ArrayLike<T>>
  /** Tells the entries apart and binds each to its own record. Make it once, outside the component. */
  keyOf?: KeyedMapProps<T>['keyOf']
  renderItem: (props: SideMenuItemProps<T>) => ReactNode
  /** Where the numbering starts, for a list that goes on after another. */
  initialGamepadIndex?: number
}

/** Entries of one kind. Each says its place among them, not in the whole menu. */
export function SideMenuItemList<T>({
  items,
  keyOf = keyOfPlace,
  renderItem,
  initialGamepadIndex = 0,
}: SideMenuItemListProps<T>) {
  return (
    <ItemListCount.Provider value={useFacetMap((items) => items.length, [], [items])}>
      <KeyedRows array={items} keyOf={keyOf}>
        {(item, indexFacet) => {
          const index = readIndex(indexFacet)
          const place = index + initialGamepadIndex
          return (
            <ItemListIndex.Provider value={indexFacet}>
              {renderItem({ item, index, gamepadIndex: place, focusGridIndex: place })}
            </ItemListIndex.Provider>
          )
        }}
      </KeyedRows>
    </ItemListCount.Provider>
  )
}
