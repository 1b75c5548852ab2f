import { useEffect, useState, type ReactNode } from 'react'
import { useIsPointerInputMouse, useVRPlatform } from '@pallix/device-information'
import { useFacetEffect, useFacetMemo } from '@pallix/vessa'
import {
  DragAndDropIsDragging,
  DragAndDropProviderApi,
  DraggableStatesFacetProvider,
  DroppableStatesFacetProvider,
} from './contexts'
import { createDragAndDrop } from './createDragAndDrop'
import { useSetDisablePointerHoverEvents } from './PointerBlocker'
import { findDragged } from './state'

/**
 * Lets the player put the items of one list in another order, by mouse, finger, gamepad or keys. It
 * moves nothing itself: the slot on which an item is dropped tells the list's owner.
 */
export function DragAndDropProvider({ children }: { children?: ReactNode }) {
  const isPointerInputMouse = useIsPointerInputMouse()
  const vrPlatform = useVRPlatform()
  const [dragAndDrop] = useState(() => createDragAndDrop({ isPointerInputMouse, vrPlatform }))
  const { api, draggables, droppables, drop, cancel } = dragAndDrop

  const setDisablePointer = useSetDisablePointerHoverEvents()
  const isDragging = useFacetMemo((items) => findDragged(items) !== undefined, [], [draggables])
  useFacetEffect((isDragging) => setDisablePointer(isDragging), [setDisablePointer], [isDragging])

  useEffect(() => {
    window.addEventListener('mouseup', drop)
    window.addEventListener('touchend', drop)
    window.addEventListener('touchcancel', cancel)
    return () => {
      window.removeEventListener('mouseup', drop)
      window.removeEventListener('touchend', drop)
      window.removeEventListener('touchcancel', cancel)
      cancel()
      // By now, nobody follows the drags any more.
      setDisablePointer(false)
    }
  }, [drop, cancel, setDisablePointer])

  return (
    <DragAndDropProviderApi.Provider value={api}>
      <DraggableStatesFacetProvider.Provider value={draggables}>
        <DroppableStatesFacetProvider.Provider value={droppables}>
          <DragAndDropIsDragging.Provider value={isDragging}>
            {children}
          </DragAndDropIsDragging.Provider>
        </DroppableStatesFacetProvider.Provider>
      </DraggableStatesFacetProvider.Provider>
    </DragAndDropProviderApi.Provider>
  )
}
