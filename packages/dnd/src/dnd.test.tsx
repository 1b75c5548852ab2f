// @vitest-environment jsdom
import { createFacet, Mount, render, type NoValue } from '@pallix/vessa'
import { useRef } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import {
  DragAndDropProvider,
  PointerBlocker,
  useDrag,
  useDragAndDropProviderApi,
  useDraggableStatesFacet,
  useDroppableStatesFacet,
  useDrop,
  type DroppablesStateMap,
  type UseDragOptions,
} from '.'

const ROW_HEIGHT = 10

let unmount = () => {}
// Slots are registered in animation frames, so the tests advance time themselves.
beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  // Unmounting takes the provider's listeners off the window, which all tests share.
  unmount()
  vi.useRealTimers()
})

/** Three rows of 10 pixels, named by their place. */
function show(options: Partial<UseDragOptions> = {}) {
  // Pairs of the dropped item's data and the data of the slot it landed on.
  const drops: [unknown, unknown][] = []
  const hasFirst = createFacet({ initialValue: true })
  const isMounted = createFacet({ initialValue: true })
  const handlers: Record<string, ReturnType<typeof useDrag>['handlers']> = {}
  let api!: NonNullable<ReturnType<typeof useDragAndDropProviderApi>>
  let items: ReturnType<typeof useDraggableStatesFacet>
  let slots: ReturnType<typeof useDroppableStatesFacet>

  function Row({ index }: { index: number }) {
    const element = document.createElement('div')
    // jsdom lays nothing out, so each row supplies its own box: row 2 spans 20 to 30. The box
    // stays put when the item is given a transform.
    element.getBoundingClientRect = () => new DOMRect(0, index * ROW_HEIGHT, 50, ROW_HEIGHT)
    const ref = useRef<Element>(element)
    const id = `row ${index}`
    handlers[id] = useDrag({ id, index, data: `item ${index}`, ref, ...options }).handlers
    useDrop({ id, index, data: `slot ${index}`, ref, onDrop: (...data) => drops.push(data) })
    return null
  }
  function List() {
    api = useDragAndDropProviderApi()!
    items = useDraggableStatesFacet()
    slots = useDroppableStatesFacet()
    return (
      <>
        <Mount when={hasFirst}>
          <Row index={0} />
        </Mount>
        <Row index={1} />
        <Row index={2} />
      </>
    )
  }
  const root = document.createElement('div')
  // The blocker stands outside the mount condition, so it can still be inspected after the
  // provider has gone.
  unmount = render(
    <PointerBlocker>
      <Mount when={isMounted}>
        <DragAndDropProvider>
          <List />
        </DragAndDropProvider>
      </Mount>
    </PointerBlocker>,
    root,
  )
  // The effects come first, then enough time for the frame in which a measured slot enters the
  // map.
  runEffects()
  vi.advanceTimersByTime(50)

  const read = <T,>(facet: { get: () => T | NoValue } | null) => facet?.get() as T
  return {
    drops,
    handlers,
    hasFirst,
    isMounted,
    api,
    transform: (id: string) => read(items)[id]?.transform,
    /** How each slot makes room; the hovered one is marked. */
    slots: () =>
      Object.values(read<DroppablesStateMap>(slots))
        .map(({ displacement, hovering }) => `${displacement}${hovering ? '*' : ''}`)
        .join(' '),
    isBlocked: () => root.querySelector('[class*="blocking"]') !== null,
  }
}

/** React runs the effects that still wait before it renders anything else. */
const runEffects = () => render(null, document.createElement('div'))

/**
 * A plain event with a list of touches is enough, because the move handler tells touch from mouse
 * by that property.
 */
const touch = (type: string, clientX: number, clientY: number) =>
  window.dispatchEvent(Object.assign(new Event(type), { touches: [{ clientX, clientY }] }))

// For the first row, the finger goes from 5 to 25: the item shifts by 20, slots 1 and 2 make room
// with -1, and slot 2 is hovered. In the last row nothing moves, and the item is dropped on its
// own slot.
it.each([
  ['down', 'row 0', 25, '0 -1 -1*', [['item 0', 'slot 2']]],
  ['up', 'row 2', 5, '1* 1 0', [['item 2', 'slot 0']]],
  ['nowhere', 'row 1', 15, '0 0* 0', [['item 1', 'slot 1']]],
])('a finger drags an item %s', (_, id, to, room, expected) => {
  const list = show({ pointerAxisLock: 'y' })
  const from = Number(id.at(-1)) * ROW_HEIGHT + 5
  list.handlers[id].onMouseDown({ clientX: 5, clientY: from })
  expect(list.isBlocked()).toBe(true)
  // The finger also moves sideways, from 5 to 30, which the lock to the y axis must leave out of
  // the transform.
  touch('touchmove', 30, to)
  expect([list.transform(id), list.slots()]).toEqual([`translate(0px, ${to - from}px)`, room])
  touch('touchend', 30, to)
  // At rest the displacement is null; 0 means that a drag is going on and this slot stays in
  // place.
  expect([list.transform(id), list.slots()]).toEqual(['', 'null null null'])
  expect([list.drops, list.isBlocked()]).toEqual([expected, false])
})

it('a gamepad drags an item from slot to slot, and not past the end', () => {
  const list = show({ gamepadDragYOffsetPx: -2 })
  const row = list.handlers['row 1']
  // Before the item is lifted, the direction is not handled. During the drag the handlers return
  // true, even where there is no slot to go to.
  expect(row.onDown()).toBe(false)
  row.onGamepadClick()
  expect([row.onLeft(), row.onDown(), row.onDown()]).toEqual([true, true, true])
  // Slot 2 is at 20 and the item's own at 10, so the offset of -2 gives 20 - 10 - 2 = 8. The
  // second step down finds no slot 3 and changes nothing.
  expect([list.transform('row 1'), list.slots()]).toEqual(['translate(0px, 8px)', '0 0 -1*'])
  row.onUp()
  // Back on its own slot, the item gets no offset.
  expect([list.transform('row 1'), list.slots()]).toEqual(['translate(0, 0)', '0 0* 0'])
  row.onUp()
  row.onGamepadClick()
  expect(list.drops).toEqual([['item 1', 'slot 0']])

  // Nobody has reordered the list, so the item is lifted from slot 1 again. A mouse movement then
  // ends the gamepad drag as a drop, not as a cancellation.
  row.onGamepadClick()
  window.dispatchEvent(new MouseEvent('mousemove'))
  expect(list.drops.at(-1)).toEqual(['item 1', 'slot 1'])
})

it.each<[string, (list: ReturnType<typeof show>) => void]>([
  ['the item leaves', ({ hasFirst }) => hasFirst.set(false)],
  ['the list leaves', ({ isMounted }) => isMounted.set(false)],
  ['the touch is cancelled', () => touch('touchcancel', 0, 0)],
])('nothing is dropped when %s', (_, interrupt) => {
  const list = show()
  list.handlers['row 0'].onMouseDown({ clientX: 5, clientY: 5 })
  // Slot 2 is now hovered, so a touchend at this point would report a drop.
  touch('touchmove', 5, 25)
  interrupt(list)
  runEffects()
  expect(list.isBlocked()).toBe(false)
  // Further touches must neither revive the drag nor report anything.
  touch('touchmove', 5, 5)
  touch('touchend', 5, 5)
  // The cases may leave different numbers of slots, so the check is just that none is hovered.
  expect([list.drops, list.slots()]).toEqual([[], expect.not.stringContaining('*')])
})

it('a slot that leaves before it was laid out does not come back', () => {
  const list = show()
  // Without a layout its box is 0 by 0, so the registration keeps asking for another frame.
  const element = document.createElement('div')
  list.api.addDroppable({ id: 'late', index: 3, ref: { current: element }, onDrop: () => {} })
  vi.advanceTimersByTime(50)
  list.api.removeDroppable('late')
  // From here on the box has a size; a frame that was still pending would add the slot.
  element.getBoundingClientRect = () => new DOMRect(0, 30, 50, 10)
  vi.advanceTimersByTime(50)
  expect(list.slots()).toBe('null null null')
})
