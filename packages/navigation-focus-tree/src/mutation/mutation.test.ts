// @vitest-environment jsdom
import { describe, expect, it } from 'vitest'
import { ButtonType } from '../buttons'
import { ROOT_NODE_ID } from '../root'
import { createTestTree } from '../testTree'
import { FocusTreeNodeType, NewFocusSuggestionReason } from '../types'
import { putShortcut, removeShortcut } from '.'

describe('an alias held by two screens', () => {
  it('belongs to the one put last and falls back to the latest that remains', () => {
    const { tree, item, update, remove } = createTestTree()
    // All three nodes stay registered: c owns the alias, and a and b wait in the shadowed list in
    // that order.
    const [a, b, c] = [1, 2, 3].map(() => item(ROOT_NODE_ID, undefined, { alias: 'play' }))
    // With the alias unchanged, putAliasForNode returns early, so a does not move ahead of c.
    update(a, {})
    expect(tree.aliases.get('play')).toBe(c)
    remove(a)
    expect(tree.aliases.get('play')).toBe(c)
    // Giving up the alias pops the latest shadowed owner. As a has been spliced out by its
    // removal, that is b.
    update(c, { alias: 'other' })
    expect(tree.aliases.get('play')).toBe(b)
    expect(tree.aliases.get('other')).toBe(c)
    remove(b)
    expect(tree.aliases.has('play')).toBe(false)
    expect(tree.shadowedAliases.size).toBe(0)
  })
})

it('lets focus follow a changed alias', () => {
  const { focus, item, update } = createTestTree()
  const id = item(ROOT_NODE_ID, undefined, { alias: 'old' })
  focus.id = 'old'
  // The suggestion names the new alias, since the old one no longer leads to the node.
  expect(update(id, { alias: 'new' })).toEqual({
    id: 'new',
    reason: NewFocusSuggestionReason.FocusableAliasMutation,
  })
  expect(update(id, {})).toBeUndefined()
  // Without an alias, the node is known by its number again.
  expect(update(id, { alias: undefined })?.id).toBe(id)
})

it('keeps a node under its first parent and in its place', () => {
  const { tree, put, item, landmark } = createTestTree()
  const first = landmark(ROOT_NODE_ID)
  const id = item(first)
  const second = landmark(ROOT_NODE_ID)
  const node = tree.elements.get(id)
  // The second put names another parent, but an update never reaches addChild, so the parent link
  // stays. Setting an existing key of a Map also keeps its place in the order.
  if (node?.type === FocusTreeNodeType.ITEM) put({ ...node }, second)
  expect(tree.parents.get(id)).toBe(first)
  expect([...tree.elements.keys()]).toEqual([ROOT_NODE_ID, first, id, second])
})

it('gives a landmark the children that came before it, nested ones included', () => {
  const { tree, put, item, group, landmark } = createTestTree()
  const late = 100
  // Nothing is stored under 100 yet. The children are linked to that id all the same, but with no
  // landmark above them they join no dynasty until it arrives.
  const inGroup = group(late)
  const nested = item(inGroup)
  const inner = landmark(late)
  const foreign = item(inner)
  expect(tree.dynasty.has(late)).toBe(false)
  put(
    {
      type: FocusTreeNodeType.LANDMARK,
      id: late,
      disabled: false,
      hidden: false,
      ref: document.body,
      getDelegatedFocus: () => undefined,
    },
    ROOT_NODE_ID,
  )
  // The walk goes depth first and stops at the inner landmark, which delegates for itself. That is
  // why foreign is missing here and stands in the inner dynasty instead.
  expect([...(tree.dynasty.get(late) ?? [])]).toEqual([inGroup, nested, inner])
  expect(tree.dynasty.get(inner)).toEqual(new Set([foreign]))
})

it('gives a landmark what came before the group that leads there', () => {
  const { tree, put, item, landmark } = createTestTree()
  const list = landmark(ROOT_NODE_ID)
  const late = 100
  const row = item(late)
  put({ type: FocusTreeNodeType.FOCUS_GROUP, id: late, disabled: false, hidden: false }, list)
  // The group is not focusable and so is not listed itself, but putting it passes the row below it
  // on to the list.
  expect(tree.dynasty.get(list)).toEqual(new Set([row]))
})

it('removes one node at a time and leaves nothing behind in the end', () => {
  const { tree, item, group, landmark, remove } = createTestTree()
  const memory = new Map([['tab', ['play', 5, 4]]])
  const screen = group(ROOT_NODE_ID)
  const outer = landmark(screen, { delegationMemoryStack: memory })
  const inner = landmark(outer, { shouldBindFocus: true })
  const id = item(inner)
  remove(inner)
  // The inner landmark is 4. It delegates for itself, so the removal does not go on to the nodes
  // below it, and 5 stays in the outer memory along with the alias.
  expect(memory.get('tab')).toEqual(['play', 5])
  expect(tree.elements.has(id)).toBe(true)
  remove(screen)
  remove(outer)
  remove(id)
  expect(remove(id)).toBeUndefined()

  expect([...tree.elements.keys()]).toEqual([ROOT_NODE_ID])
  expect(tree.parents.size + tree.bindingLandmarkStack.length).toBe(0)
  for (const map of [tree.children, tree.dynasty, tree.bindingLandmarkDescendants]) {
    // Only the root may keep an entry, and its set must be empty.
    expect([...map].filter(([key, ids]) => key !== ROOT_NODE_ID || ids.size > 0)).toEqual([])
  }
})

it('keeps grid slots in step with the items', () => {
  const { tree, item, landmark, update, remove } = createTestTree()
  const grid = landmark(ROOT_NODE_ID, { isGrid: true })
  const put = (focusGridIndex: number) => item(grid, undefined, { focusGridIndex })
  // Array.from turns the holes of a sparse list into undefined, and these become null so that the
  // comparison is exact.
  const slots = () => Array.from(tree.grids.get(grid) ?? [], (id) => id ?? null)

  const d = put(3)
  put(-1)
  expect(slots()).toEqual([null, null, null, d])
  const b = put(1)
  const other = put(1)
  // The other item has already overwritten slot 1, so removing b must leave that slot alone.
  remove(b)
  expect(slots()).toEqual([null, other, null, d])
  update(other, { focusGridIndex: 0 })
  expect(slots()).toEqual([other, other, null, d])
  // Clearing slot 3 leaves slot 2 empty at the end as well, so both are trimmed.
  remove(d)
  expect(slots()).toEqual([other, other])
})

it('holds one shortcut per button, also for a node that is not there yet', () => {
  const { tree } = createTestTree()
  putShortcut(tree, 50, ButtonType.X, { inputLegend: 'old' })
  putShortcut(tree, 50, ButtonType.X, { inputLegend: 'new' })
  expect(tree.shortcuts.get(50)?.get(ButtonType.X)?.inputLegend).toBe('new')
  // Y was never put, so this changes nothing. Removing X then empties the node's map, and the
  // node's entry goes with it.
  removeShortcut(tree, 50, ButtonType.Y)
  removeShortcut(tree, 50, ButtonType.X)
  expect(tree.shortcuts.size).toBe(0)
})
