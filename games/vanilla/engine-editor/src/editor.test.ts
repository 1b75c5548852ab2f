// @vitest-environment jsdom
import { bridge } from '@pallix/engine/testing/bridge'
import { dispatchActionInvokeEvent } from '@vanilla/editor-events'
import { beforeEach, expect, it, vi } from 'vitest'
import { readShared } from '@pallix/testing'
import { BlockPaletteItemType, cloneBlockPaletteItem, getBlockPaletteItemBlockName } from '.'
import { editorKeyBindingsSelector, editorMouseBindingsSelector } from './input'
import { onEditorEvent } from './onEditorEvent'
import { editorDataStoreDispatcher } from './scripting'

// The event test below emits through this shared bridge, so each test starts with it reset.
beforeEach(() => bridge.reset())

it('looks key bindings up by context and key, in their order', () => {
  // Left without an actionId, a binding is entered under its own id, as `first` is; `second` comes
  // out as `action`. Key 0 stands for no key, so both `unbound` entries are dropped.
  const binding = (key: number, actionId?: string) => ({ key, modifier: 1, inputType: 2, actionId })
  const entry = (event: string) => ({ event, modifier: 1, inputType: 2 })
  const keyBindings = {
    tool: { first: binding(65), second: binding(65, 'action'), unbound: binding(0) },
    empty: { unbound: binding(0) },
    gone: null,
  }
  // A context gets its record before its bindings are looked at, so `empty` keeps an empty one,
  // while the null of `gone` leaves no trace.
  expect(readShared(editorKeyBindingsSelector, { keyBindings })).toEqual({
    tool: { 65: [entry('first'), entry('action')] },
    empty: {},
  })
})

it('looks mouse bindings up by context and action', () => {
  const mouseBindings = [
    { contextId: 'tool', actionType: 1, eventId: 'a' },
    { contextId: 'global', actionType: 1, eventId: 'b' },
    { contextId: 'tool', actionType: 1, eventId: 'c' },
  ]
  // Bindings of one context need not stand side by side: `a` and `c` share a list although `b`
  // comes between them.
  expect(readShared(editorMouseBindingsSelector, { mouseBindings })).toEqual({
    tool: { 1: ['a', 'c'] },
    global: { 1: ['b'] },
  })
})

it('runs an action through the scripting facet, with a tagged description', () => {
  const scripting = { dispatchDataStoreEvent: vi.fn() }
  const dispatcher = readShared(editorDataStoreDispatcher, scripting)
  // Without a dispatcher nothing would be called, and the expectation below would fail on the
  // missing calls.
  if (dispatcher) dispatchActionInvokeEvent(dispatcher, 'undo')
  // A null description must arrive as null, not as a record that holds nothing but the tag.
  dispatcher?.dispatch('tag', 0, '', null)
  expect(scripting.dispatchDataStoreEvent.mock.calls).toEqual([
    [
      'Action:Invoke',
      4,
      '{"type":"NoArgsAction","id":"undo"}',
      { __Type: 'DataStorePayloadDescription', id: 'undo' },
    ],
    ['tag', 0, '', null],
  ])
})

it('hands on the events that hold JSON and warns of the others', () => {
  // Silences the warning that the broken payload is meant to cause, and counts it.
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const callback = vi.fn()
  const stop = onEditorEvent('Editor::ServerUXEvents', callback)
  bridge.emit('Editor::ServerUXEvents', '{"type":1}')
  bridge.emit('Editor::ServerUXEvents', 'no JSON')
  stop()
  // Comes after `stop`, so its payload must not show up among the calls.
  bridge.emit('Editor::ServerUXEvents', '{"type":2}')
  expect(callback.mock.calls).toEqual([[{ type: 1 }]])
  expect(warn).toHaveBeenCalledTimes(1)
  warn.mockRestore()
})

const { Simple, Probability } = BlockPaletteItemType
const stone = { __Type: 'EditorWeightedBlock', blockName: 'stone', weight: 2 } as const

// The type decides which field is read: Simple ignores the weighted list, Probability ignores
// `blockName`. Whatever yields no name falls back to `air`, even type 2 with a `blockName` set.
it.each([
  [{ type: Simple, blockName: 'dirt', weightedblockList: [stone] }, 'dirt'],
  [{ type: Simple }, 'air'],
  [{ type: Probability, blockName: 'dirt', weightedblockList: [stone] }, 'stone'],
  [{ type: Probability, weightedblockList: [] }, 'air'],
  [{ type: 2, blockName: 'dirt' }, 'air'],
])('names the block of %j', (item, name) => {
  expect(getBlockPaletteItemBlockName(item)).toBe(name)
})

it('copies a palette item down to its blocks, from a list that is none', () => {
  // Has a length and an index but no array methods, so a direct `map` on it would throw.
  const weightedblockList = { length: 1, 0: stone } as unknown as (typeof stone)[]
  const copy = cloneBlockPaletteItem({ type: Probability, weightedblockList })
  expect(copy).toEqual({ type: Probability, weightedblockList: [stone] })
  // `toEqual` would also accept the same object, so this line alone shows that the block itself
  // was copied.
  expect(copy.weightedblockList[0]).not.toBe(stone)
  expect(cloneBlockPaletteItem({ type: Simple })).toEqual({ type: Simple })
})
