import { createStaticFacet, type Facet } from '@pallix/vessa'
import { createContext } from 'react'

/** Whether the menu is in a narrow window, where its items keep closer to its sides. */
export const NarrowSideMenuContext = createContext(false)

/** How many entries the list around an entry has, and the entry's place in it, from 0. */
export const ItemListCount = createContext<Facet<number>>(createStaticFacet(0))
export const ItemListIndex = createContext<Facet<number>>(createStaticFacet(0))
