import type { RefObject } from 'react'
import { ARVRPlatform } from '@pallix/device-information'
import { createScrollingManager } from '@pallix/scrolling-animation'
import { batch, createFacet, type Facet } from '@pallix/vessa'
import {
  DRAG_Z_INDEX,
  findClosestDroppable,
  findDragged,
  findDroppableByIndex,
  type DraggableOptions,
  type DraggablesStateMap,
  type DraggableState,
  type DroppableOptions,
  type DroppablesStateMap,
  type DroppableState,
  type Id,
} from './state'

const HOME = 'translate(0, 0)'
const translate = (x: number, y: number) => `translate(${x}px, ${y}px)`

const AT_REST = {
  dragging: false,
  transform: '',
  zIndex: '',
  startX: null,
  startY: null,
  hasDraggedPointerBeyondStartArea: false,
} as const

interface Surroundings {
  isPointerInputMouse: Facet<boolean>
  vrPlatform: Facet<ARVRPlatform>
}

export type DragAndDrop = ReturnType<typeof createDragAndDrop>

/**
 * All drags of one list. Items and slots are held in two maps, which are edited in place and set
 * again after each step; nothing is copied or measured while the pointer moves.
 */
export function createDragAndDrop({ isPointerInputMouse, vrPlatform }: Surroundings) {
  // Without a prototype, so that no id finds anything that was not added.
  const draggables: DraggablesStateMap = Object.create(null)
  const droppables: DroppablesStateMap = Object.create(null)
  const draggablesFacet = createFacet({ initialValue: draggables })
  const droppablesFacet = createFacet({ initialValue: droppables })
  /** Keeps an item in sight that is moved by buttons. A pointer cannot leave the window. */
  const scrolling = createScrollingManager()
  /** By slot id: the frame for which its registration waits. */
  const pendingSlots = new Map<Id, number>()

  const publish = () =>
    batch(() => {
      droppablesFacet.set(droppables)
      draggablesFacet.set(draggables)
    })

  /** Lets the slots between the item's own and the hovered one make room. */
  const hover = ({ index: from }: DraggableState, hovered: DroppableState) => {
    const to = hovered.index
    for (const slot of Object.values(droppables)) {
      const { index } = slot
      slot.displacement = from < index && index <= to ? -1 : to <= index && index < from ? 1 : 0
      slot.hovering = slot === hovered
    }
  }

  // Start and end

  const onPointerMove = (event: MouseEvent | TouchEvent) => {
    const dragged = findDragged(draggables)
    const point = 'touches' in event ? event.touches[0] : event
    // After a touch, a browser makes up events of a mouse.
    const isMadeUp = !('touches' in event) && isPointerInputMouse.get() !== true
    if (!dragged || !point || isMadeUp) return
    // A finger that moves an item must not scroll the list as well.
    if (event.cancelable) event.preventDefault()

    const closest = findClosestDroppable(point.clientX, point.clientY, droppables)
    if (dragged.startX !== null && dragged.startY !== null) {
      const { pointerAxisLock, startX, startY, index } = dragged
      dragged.transform = translate(
        pointerAxisLock === 'y' ? 0 : point.clientX - startX,
        pointerAxisLock === 'x' ? 0 : point.clientY - startY,
      )
      dragged.pointerHoverIndex = closest?.index ?? index
      if (dragged.pointerHoverIndex !== index) dragged.hasDraggedPointerBeyondStartArea = true
    }
    if (closest) hover(dragged, closest)
    publish()
  }

  const listenForPointerMoves = () => {
    window.addEventListener('mousemove', onPointerMove)
    window.addEventListener('touchmove', onPointerMove, { passive: false })
  }

  const stopListening = () => {
    window.removeEventListener('mousemove', onPointerMove)
    window.removeEventListener('touchmove', onPointerMove)
    window.removeEventListener('mousemove', focusDragStop)
    window.removeEventListener('touchstart', focusDragStop)
  }

  /** The one way in which a drag ends. A cancelled one reports nothing. */
  const end = (isDropped: boolean) => {
    stopListening()
    const dragged = findDragged(draggables)
    if (!dragged) return
    const target = Object.values(droppables).find(({ hovering }) => hovering)
    const { index, data } = dragged
    Object.assign(dragged, AT_REST, { gamepadHoverIndex: index, pointerHoverIndex: index })
    for (const slot of Object.values(droppables)) {
      slot.displacement = null
      slot.hovering = false
    }
    publish()
    // Everything is at rest before the list is put in order: that may register all items anew.
    if (isDropped) target?.onDrop(data, target.data)
  }

  const drop = () => end(true)
  const cancel = () => end(false)

  const lift = (dragged: DraggableState, dragging: DraggableState['dragging']) => {
    dragged.dragging = dragging
    dragged.zIndex = DRAG_Z_INDEX
    for (const slot of Object.values(droppables)) slot.displacement = 0
    // A drop without any movement lands here.
    if (droppables[dragged.id]) droppables[dragged.id].hovering = true
  }

  const pointerDragStart = (id: Id, x: number, y: number) => {
    cancel()
    const dragged = draggables[id]
    if (!dragged) return
    listenForPointerMoves()
    for (const slot of Object.values(droppables)) {
      const box = measure(slot.ref)
      if (box) Object.assign(slot, toPlace(box))
    }
    lift(dragged, 'pointer')
    const box = measure(dragged.ref)
    if (box) {
      const distanceX = dragged.pointerAxisLock === 'y' ? 0 : x - box.left
      const distanceY = dragged.pointerAxisLock === 'x' ? 0 : y - box.top
      // The layout may have moved the item away from the pointer just now; then it comes back.
      const isOutside = distanceY > box.height || distanceX > box.width
      dragged.transform = isOutside ? translate(distanceX, distanceY) : HOME
      dragged.startX = isOutside ? x - distanceX : x
      dragged.startY = isOutside ? y - distanceY : y
    }
    publish()
  }

  // Gamepad and keyboard

  function focusDragStop() {
    if (findDragged(draggables)?.dragging === 'gamepad') drop()
  }

  const focusDragToggle = (id: Id) => {
    const dragged = draggables[id]
    if (!dragged) return
    if (dragged.dragging !== false) return drop()
    cancel()
    if (vrPlatform.get() === ARVRPlatform.ARVR_None) {
      window.addEventListener('mousemove', focusDragStop)
      window.addEventListener('touchstart', focusDragStop)
    }
    lift(dragged, 'gamepad')
    publish()
  }

  const focusDragMove = (direction: 'up' | 'down') => {
    const dragged = findDragged(draggables)
    if (dragged?.dragging !== 'gamepad') return
    const targetIndex = dragged.gamepadHoverIndex + (direction === 'up' ? -1 : 1)
    const target = findDroppableByIndex(droppables, targetIndex)
    const targetBox = target && measure(target.ref)
    if (!target || !targetBox) return

    // Measured anew each time: the list may be scrolling.
    const home = findDroppableByIndex(droppables, dragged.index)
    const homeBox = home && measure(home.ref)
    dragged.startX = homeBox?.left ?? null
    dragged.startY = homeBox?.top ?? null
    dragged.gamepadHoverIndex = targetIndex
    dragged.transform =
      targetIndex === dragged.index
        ? HOME
        : translate(
            targetBox.left - (dragged.startX ?? 0) + dragged.gamepadDragXOffsetPx,
            targetBox.top - (dragged.startY ?? 0) + dragged.gamepadDragYOffsetPx,
          )
    hover(dragged, target)
    publish()
    const list = findScrolling(target.ref.current)
    if (list && target.ref.current) scrolling.scrollIntoView(list, target.ref.current)
  }

  // Registration

  const removeDraggable = (id?: Id) => {
    if (id === undefined || !draggables[id]) return
    // Nobody could say any more what is dropped.
    if (draggables[id].dragging !== false) cancel()
    delete draggables[id]
    publish()
  }

  const addDraggable = ({ id, ...options }: DraggableOptions) => {
    if (id === undefined) return
    removeDraggable(id)
    draggables[id] = {
      ...options,
      ...AT_REST,
      id,
      gamepadHoverIndex: options.index,
      pointerHoverIndex: options.index,
      gamepadDragXOffsetPx: options.gamepadDragXOffsetPx ?? 0,
      gamepadDragYOffsetPx: options.gamepadDragYOffsetPx ?? 0,
    }
    publish()
  }

  const removeDroppable = (id?: Id) => {
    if (id === undefined) return
    cancelAnimationFrame(pendingSlots.get(id) ?? 0)
    pendingSlots.delete(id)
    if (!droppables[id]) return
    delete droppables[id]
    publish()
  }

  const addDroppable = ({ id, ...options }: DroppableOptions) => {
    if (id === undefined) return
    const nextFrame = (work: () => void) => pendingSlots.set(id, requestAnimationFrame(work))
    const register = () => {
      const box = measure(options.ref)
      if (!box || (box.width === 0 && box.height === 0)) return nextFrame(register)
      // The box counts once it has been drawn.
      return nextFrame(() => {
        pendingSlots.delete(id)
        droppables[id] = { ...options, ...toPlace(box), hovering: false, displacement: null }
        publish()
      })
    }
    cancelAnimationFrame(pendingSlots.get(id) ?? 0)
    register()
  }

  return {
    draggables: draggablesFacet as Facet<DraggablesStateMap>,
    droppables: droppablesFacet as Facet<DroppablesStateMap>,
    drop,
    cancel,
    api: {
      addDraggable,
      removeDraggable,
      addDroppable,
      removeDroppable,
      pointerDragStart,
      focusDragToggle,
      focusDragStop,
      focusDragMove,
    },
  }
}

/** What scrolls around an item, if there is more of it than is seen. */
function findScrolling(item: Element | null) {
  let element = item?.parentElement
  while (element) {
    const isLonger = element.scrollHeight > element.clientHeight
    if (isLonger && /auto|scroll/.test(getComputedStyle(element).overflowY)) return element
    element = element.parentElement
  }
  return undefined
}

const measure = (ref: RefObject<Element>) => ref.current?.getBoundingClientRect()

const toPlace = ({ left, top, width, height }: DOMRect) => ({
  left,
  top,
  centerX: left + width / 2,
  centerY: top + height / 2,
})
