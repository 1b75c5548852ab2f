import type { RefObject } from 'react'

export type Id = string | number

/** Where a dragged item lies among its neighbours. */
export const DRAG_Z_INDEX = 4

export interface DraggableOptions {
  id?: Id
  /** The item's slot in the list. */
  index: number
  /** Handed to the slot that receives the item. */
  data?: unknown
  /** The element that moves with the pointer. */
  ref: RefObject<Element>
  /** "y" lets the pointer move the item up and down only, "x" only sideways. */
  pointerAxisLock?: 'x' | 'y'
  /** Pixels that a gamepad drag adds, for an item that lifts itself while it is dragged. */
  gamepadDragXOffsetPx?: number
  gamepadDragYOffsetPx?: number
}

export interface DraggableState extends DraggableOptions {
  id: Id
  dragging: false | 'pointer' | 'gamepad'
  /** What the item's element takes as its style; empty at rest. */
  transform: string
  zIndex: number | ''
  /** Where the drag began on the page. */
  startX: number | null
  startY: number | null
  /** The slots over which the two kinds of drag hold the item. */
  gamepadHoverIndex: number
  pointerHoverIndex: number
  hasDraggedPointerBeyondStartArea: boolean
  gamepadDragXOffsetPx: number
  gamepadDragYOffsetPx: number
}

export interface DroppableOptions {
  id?: Id
  index: number
  data?: unknown
  ref: RefObject<Element>
  /** Called with the data of the item that was dropped here, and the slot's own. */
  onDrop: (dragData: unknown, dropData: unknown) => void
}

export interface DroppableState extends Omit<DroppableOptions, 'id'> {
  /** The slot's box on the page, as it was when the drag began. */
  centerX: number
  centerY: number
  left: number
  top: number
  hovering: boolean
  /** While the slot makes room: up (-1) or down (1) by one slot. Null when nothing is dragged. */
  displacement: null | 0 | -1 | 1
}

/** The first in a map is the one with the lowest whole-number id, else the one added first. */
export type DraggablesStateMap = Record<Id, DraggableState>
export type DroppablesStateMap = Record<Id, DroppableState>

export const findDragged = (draggables: DraggablesStateMap): DraggableState | undefined =>
  Object.values(draggables).find(({ dragging }) => dragging !== false)

export const findDroppableByIndex = (
  droppables: DroppablesStateMap | undefined,
  index: number,
): DroppableState | undefined =>
  Object.values(droppables ?? {}).find((droppable) => droppable.index === index)

export function findClosestDroppable(
  x: number,
  y: number,
  droppables: DroppablesStateMap | undefined,
): DroppableState | undefined {
  let closest: DroppableState | undefined
  let shortest = Infinity
  for (const droppable of Object.values(droppables ?? {})) {
    const distance = Math.hypot(droppable.centerX - x, droppable.centerY - y)
    if (distance >= shortest) continue
    closest = droppable
    shortest = distance
  }
  return closest
}
