/*
 * Hands one list's drag state down the tree: the actions, the facets of items and slots, and
 * whether a drag is going on. The contexts carry facets rather than plain values, so a drag step
 * reaches their watchers without a new context value. Outside a provider, each hook returns null.
 */
import { createContext, useContext } from 'react'
import type { Facet } from '@pallix/vessa'
import type { DragAndDrop } from './createDragAndDrop'
import type { DraggablesStateMap, DroppablesStateMap } from './state'

export const DragAndDropProviderApi = createContext<DragAndDrop['api'] | null>(null)
export const DraggableStatesFacetProvider = createContext<Facet<DraggablesStateMap> | null>(null)
export const DroppableStatesFacetProvider = createContext<Facet<DroppablesStateMap> | null>(null)
export const DragAndDropIsDragging = createContext<Facet<boolean> | null>(null)

export const useDragAndDropProviderApi = () => useContext(DragAndDropProviderApi)
export const useDraggableStatesFacet = () => useContext(DraggableStatesFacetProvider)
export const useDroppableStatesFacet = () => useContext(DroppableStatesFacetProvider)
/** Whether an item is being dragged; null outside a provider. */
export const useIsUserDragging = () => useContext(DragAndDropIsDragging)
