import type { ReactNode } from 'react'
import { Map, useFacetMap, type Facet } from '@pallix/vessa'
import { ItemListCount, ItemListIndex } from './contexts'

export interface SideMenuItemProps<T> {
  item: Facet<T>
  index: number
  /** The place in the numbering that several lists can share. */
  gamepadIndex: number
  focusGridIndex: number
}

export interface SideMenuItemListProps<T> {
  items: Facet<ArrayLike<T>>
  renderItem: (props: SideMenuItemProps<T>) => ReactNode
  /** Where the numbering starts, for a list that goes on after another. */
  initialGamepadIndex?: number
}

/** Entries of one kind. Each says its place among them, not in the whole menu. */
export function SideMenuItemList<T>({
  items,
  renderItem,
  initialGamepadIndex = 0,
}: SideMenuItemListProps<T>) {
  return (
    <ItemListCount.Provider value={useFacetMap((items) => items.length, [], [items])}>
      <Map array={items}>
        {(item, index) => {
          const place = index + initialGamepadIndex
          return (
            <ItemListIndex.Provider value={index}>
              {renderItem({ item, index, gamepadIndex: place, focusGridIndex: place })}
            </ItemListIndex.Provider>
          )
        }}
      </Map>
    </ItemListCount.Provider>
  )
}
