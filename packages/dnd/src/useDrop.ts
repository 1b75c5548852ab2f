import { useEffect, useRef } from 'react'
import { createStaticFacet, useFacetMap, type Facet } from '@pallix/vessa'
import { useDragAndDropProviderApi, useDroppableStatesFacet } from './contexts'
import type { DroppableOptions, DroppablesStateMap, DroppableState } from './state'

export interface UseDropOptions<Data> extends Omit<DroppableOptions, 'data' | 'onDrop'> {
  data?: Data
  disabled?: boolean
  onDrop: (dragData: Data, dropData: Data) => void
}

const noDroppables = createStaticFacet<DroppablesStateMap>({})

/** Makes a place in a list one that takes dragged items, and tells how it makes room for them. */
export function useDrop<Data>(options: UseDropOptions<Data>): Facet<Partial<DroppableState>> {
  const { id, index, data, ref, disabled } = options
  const api = useDragAndDropProviderApi()
  const latestOnDrop = useRef(options.onDrop)
  latestOnDrop.current = options.onDrop

  useEffect(() => {
    if (!api || disabled) return
    api.addDroppable({
      id,
      index,
      data,
      ref,
      // Items and slots of one list carry the same kind of data.
      onDrop: (dragData, dropData) => latestOnDrop.current(dragData as Data, dropData as Data),
    })
    return () => api.removeDroppable(id)
  }, [api, disabled, id, index, data, ref])

  return useFacetMap(
    (droppables) => (id === undefined ? undefined : droppables[id]) ?? {},
    [id],
    [useDroppableStatesFacet() ?? noDroppables],
  )
}
