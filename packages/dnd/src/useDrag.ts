import { useEffect, useMemo, useRef } from 'react'
import { createStaticFacet, NO_VALUE, useFacetMap } from '@pallix/vessa'
import { useDragAndDropProviderApi, useDraggableStatesFacet } from './contexts'
import type { DraggableOptions, DraggablesStateMap } from './state'

export interface UseDragOptions extends DraggableOptions {
  /** Lets the drag begin by calling `start`, at once, later or not at all. */
  onDragStart?: (start: () => void) => void
  disabled?: boolean
}

/** The point of a press; a touch event has one for each finger. */
type PressPoint = Pick<MouseEvent, 'clientX' | 'clientY'> | Pick<TouchEvent, 'touches'>

const noDraggables = createStaticFacet<DraggablesStateMap>({})

/**
 * Makes a list item one that can be picked up. The handlers belong to the item's handle; the style
 * of the item's element follows the returned state. A changed option ends a drag of the item.
 */
export function useDrag(options: UseDragOptions) {
  const { id, index, data, ref, disabled, pointerAxisLock } = options
  const { gamepadDragXOffsetPx, gamepadDragYOffsetPx } = options
  const api = useDragAndDropProviderApi()
  const draggables = useDraggableStatesFacet() ?? noDraggables

  useEffect(() => {
    if (!api || disabled) return
    api.addDraggable({
      id,
      index,
      data,
      ref,
      pointerAxisLock,
      gamepadDragXOffsetPx,
      gamepadDragYOffsetPx,
    })
    return () => api.removeDraggable(id)
  }, [
    api,
    disabled,
    id,
    index,
    data,
    ref,
    pointerAxisLock,
    gamepadDragXOffsetPx,
    gamepadDragYOffsetPx,
  ])

  const dragStateFacet = useFacetMap(
    (draggables) => (id === undefined ? undefined : draggables[id]),
    [id],
    [draggables],
  )

  const latestOnDragStart = useRef(options.onDragStart)
  latestOnDragStart.current = options.onDragStart

  const handlers = useMemo(() => {
    const begin = (start: () => void) =>
      latestOnDragStart.current ? latestOnDragStart.current(start) : start()

    const getDragging = () => {
      const items = draggables.get()
      return (items !== NO_VALUE && id !== undefined && items[id]?.dragging) || false
    }
    /** While the item is dragged, no direction moves the focus. */
    const takeDirection = (direction?: 'up' | 'down') => () => {
      const dragging = getDragging()
      if (dragging === 'gamepad' && direction) api?.focusDragMove(direction)
      return dragging !== false
    }

    return {
      onMouseDown(event?: PressPoint) {
        if (!api || !event || id === undefined) return
        const { clientX, clientY } = 'clientX' in event ? event : event.touches[0]
        begin(() => api.pointerDragStart(id, clientX, clientY))
      },
      onGamepadClick() {
        if (api && id !== undefined) begin(() => api.focusDragToggle(id))
      },
      onUp: takeDirection('up'),
      onDown: takeDirection('down'),
      onLeft: takeDirection(),
      onRight: takeDirection(),
    }
  }, [api, draggables, id])

  return { dragStateFacet, handlers }
}
