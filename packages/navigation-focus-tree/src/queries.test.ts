// @vitest-environment jsdom
import { describe, expect, it, vi } from 'vitest'
import { ButtonType } from './buttons'
import { putShortcut } from './mutation'
import {
  getClosestDelegatingAncestor,
  getDelegatedFocusFromAncestor,
  getElement,
  getEnabledBindingLandmarkDescendant,
  getFocusableAncestorNodes,
  getIdFromAliasOrId,
  getShortcut,
  getShortcutHandler,
  isNodeEnabled,
} from './queries'
import { getFreshTree, ROOT_NODE_ID } from './root'
import { createTestTree } from './testTree'
import { DelegationOrigin, NewFocusSuggestionReason } from './types'
import { findClickableFocusableAtPoint, getTopLeftElementId } from './visualQueries'

describe('a fresh tree', () => {
  it('holds only the root, which is enabled and keeps focus', () => {
    const tree = getFreshTree()
    expect(getElement(tree, ROOT_NODE_ID)?.id).toBe(ROOT_NODE_ID)
    expect(isNodeEnabled(tree, ROOT_NODE_ID)).toBe(true)
    expect(getTopLeftElementId(tree)).toBeUndefined()
    // With no dynasty and no binding landmark to ask, the root falls back to suggesting itself.
    expect(getDelegatedFocusFromAncestor(tree, ROOT_NODE_ID, DelegationOrigin.Mutation)).toEqual({
      id: ROOT_NODE_ID,
      reason: NewFocusSuggestionReason.DefaultDelegation,
    })
  })
})

it('tells aliases from ids', () => {
  const { tree, item, remove } = createTestTree()
  const id = item(ROOT_NODE_ID, undefined, { alias: 'play' })
  expect(getIdFromAliasOrId(tree, 'play')).toBe(id)
  // A string is looked up among the aliases only and is never parsed as a number, so the id
  // written as text finds nothing.
  expect(getIdFromAliasOrId(tree, String(id))).toBeUndefined()
  remove(id)
  expect(getIdFromAliasOrId(tree, 'play')).toBeUndefined()
  expect(getIdFromAliasOrId(tree, id)).toBeUndefined()
})

describe('isNodeEnabled', () => {
  // The last two rows differ only in focusControlDisabled. A focusable landmark must have an
  // element before anything inside it is enabled; a plain container is judged by its disabled and
  // hidden flags alone.
  it.each([
    ['in a plain group', { group: {} }, true],
    ['in a hidden group', { group: { hidden: true } }, false],
    ['in a disabled landmark', { landmark: { disabled: true } }, false],
    ['in a landmark whose element is not there yet', { landmark: { ref: null } }, false],
    [
      'in a plain container without element',
      { landmark: { ref: null, focusControlDisabled: true } },
      true,
    ],
  ])('an item %s', (_, { group, landmark }: Record<string, object | undefined>, expected) => {
    const test = createTestTree()
    const container = group
      ? test.group(ROOT_NODE_ID, group)
      : test.landmark(ROOT_NODE_ID, landmark)
    const id = test.item(container)
    expect(isNodeEnabled(test.tree, id)).toBe(expected)
    // isNodeEnabled answers true for a held node that has no parent link, so false here shows that
    // removing the container did not merely cut that link.
    test.remove(container)
    expect(isNodeEnabled(test.tree, id)).toBe(false)
    expect(getClosestDelegatingAncestor(test.tree, id)).toBeNull()
    expect(getFocusableAncestorNodes(test.tree, id)).toEqual([])
  })
})

describe('a shortcut', () => {
  // Builds root, outer landmark, inner landmark, item. The options go to the inner landmark, the
  // one the search must pass or stop at.
  const setup = (options: object) => {
    const test = createTestTree()
    const landmark = test.landmark(ROOT_NODE_ID)
    const inner = test.landmark(landmark, options)
    return { ...test, landmark, inner, id: test.item(inner) }
  }

  it('is found further up, past disabled nodes, but never beyond a binding landmark', () => {
    const callback = vi.fn()
    // Disabling the inner landmark disables the item as well. The walk skips the inner X shortcut,
    // since its holder is not enabled, and goes on to the outer one.
    const disabled = setup({ disabled: true })
    putShortcut(disabled.tree, disabled.inner, ButtonType.X, { callback: vi.fn() })
    putShortcut(disabled.tree, disabled.landmark, ButtonType.X, { callback })
    expect(getShortcutHandler(disabled.tree, disabled.id, ButtonType.X)).toBe(callback)

    // The only X shortcut sits on the outer landmark. The walk ends at the inner one because it
    // binds, although it is disabled.
    const binding = setup({ disabled: true, shouldBindFocus: true })
    putShortcut(binding.tree, binding.landmark, ButtonType.X, { callback })
    expect(getShortcut(binding.tree, binding.id, ButtonType.X)).toBeUndefined()
  })

  // The nearest enabled entry wins whether or not it has a callback. The item's legend-only entry
  // therefore ends the search, and the landmark's callback is not used as a fallback.
  it('without callback hides those further up', () => {
    const { tree, landmark, id } = setup({})
    putShortcut(tree, landmark, ButtonType.A, { callback: vi.fn() })
    putShortcut(tree, id, ButtonType.A, { inputLegend: 'Select' })
    expect(getShortcut(tree, id, ButtonType.A)).toEqual({ inputLegend: 'Select' })
    expect(getShortcutHandler(tree, id, ButtonType.A)).toBeUndefined()
  })
})

it('offers only the first enabled binding landmark below, even when it binds no longer', () => {
  const { tree, landmark, update } = createTestTree()
  const first = landmark(ROOT_NODE_ID, { shouldBindFocus: true })
  const second = landmark(ROOT_NODE_ID, { shouldBindFocus: true })
  expect(getEnabledBindingLandmarkDescendant(tree, ROOT_NODE_ID)?.id).toBe(first)
  // The first landmark still leads the recorded descendants after it stops binding. The query
  // looks at that one alone, so the answer is undefined and not the second landmark.
  update(first, { shouldBindFocus: undefined })
  expect(getEnabledBindingLandmarkDescendant(tree, ROOT_NODE_ID)).toBeUndefined()
  // Hiding the first drops it from the enabled descendants, which moves the second to the front.
  update(first, { hidden: true })
  expect(getEnabledBindingLandmarkDescendant(tree, ROOT_NODE_ID)?.id).toBe(second)
})

// Both items at 0, 0 would win if they counted, but one is hidden and the other lies in a disabled
// group. Of the rest, top 20 beats top 50 despite its larger left, left 100 beats left 200, and
// the tie at 100, 20 goes to the item made first.
it('finds the highest visible item, then the leftmost, then the oldest', () => {
  const { tree, item, group } = createTestTree()
  item(ROOT_NODE_ID, [0, 0, 10, 10], { hidden: true })
  item(group(ROOT_NODE_ID, { disabled: true }), [0, 0, 10, 10])
  item(ROOT_NODE_ID, [0, 50, 10, 10])
  const best = item(ROOT_NODE_ID, [100, 20, 10, 10])
  item(ROOT_NODE_ID, [100, 20, 10, 10])
  item(ROOT_NODE_ID, [200, 20, 10, 10])
  expect(getTopLeftElementId(tree)).toBe(best)
})

// Two items share one box, and only the second has an A callback, so the first must be passed
// over. The box spans 0 to 20 across and 0 to 10 down: the corner 20, 10 still hits, while x 21
// misses.
it('finds the clickable item at a point, edges included', () => {
  const { tree, item } = createTestTree()
  item(ROOT_NODE_ID, [0, 0, 20, 10])
  const id = item(ROOT_NODE_ID, [0, 0, 20, 10])
  putShortcut(tree, id, ButtonType.A, { callback: vi.fn() })
  expect(findClickableFocusableAtPoint(tree, 20, 10)?.id).toBe(id)
  expect(findClickableFocusableAtPoint(tree, 21, 10)).toBeUndefined()
})

describe('the root hands focus on', () => {
  const ask = (tree: ReturnType<typeof getFreshTree>) =>
    getDelegatedFocusFromAncestor(tree, ROOT_NODE_ID, DelegationOrigin.Mutation)?.id

  it('in document order, passing over landmarks that have nothing to offer', () => {
    const { tree, item, landmark } = createTestTree()
    const last = item(ROOT_NODE_ID)
    landmark(ROOT_NODE_ID, { delegatesTo: () => undefined })
    item(ROOT_NODE_ID, undefined, { disabled: true })
    landmark(ROOT_NODE_ID, { delegatesTo: () => 'inside' })
    const elementOf = (id: number) => document.querySelector(`[data-focusable-id="${id}"]`)!
    // Appending an element that is already on the page moves it. The item made first now comes
    // last in the document; left in place, it would be found before the landmark that answers
    // 'inside'.
    document.body.append(elementOf(last))
    expect(ask(tree)).toBe('inside')
  })

  it('into an open dialog first', () => {
    const { tree, item, landmark } = createTestTree()
    item(ROOT_NODE_ID)
    // The plain item comes first in document order, yet the binding landmark wins because the root
    // asks it before searching the page.
    landmark(ROOT_NODE_ID, { shouldBindFocus: true, delegatesTo: () => 'in dialog' })
    expect(ask(tree)).toBe('in dialog')
  })
})
