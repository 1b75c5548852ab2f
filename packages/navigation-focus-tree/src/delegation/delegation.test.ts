// @vitest-environment jsdom
import { describe, expect, it, vi } from 'vitest'
import { ROOT_NODE_ID } from '../root'
import { createTestTree } from '../testTree'
import { FocusOrigin } from '../types'

describe('dialogs', () => {
  // The name need not belong to a node: `focus.id` takes whatever `delegatesTo` returns, so a test
  // can tell from it which dialog was asked.
  const dialog = (name: string) => ({ shouldBindFocus: true as const, delegatesTo: () => name })

  it('take focus once their element is there, and only then', () => {
    const { tree, focus, landmark, update } = createTestTree()
    const id = landmark(ROOT_NODE_ID, { ...dialog('ok'), ref: null })
    expect(focus.id).toBe(ROOT_NODE_ID)
    update(id, { ref: document.body })
    expect(focus.id).toBe('ok')
    // An update that leaves the dialog enabled is no new enabling, so it neither asks again nor
    // pushes the id a second time.
    expect(update(id, {})).toBeUndefined()
    expect(tree.bindingLandmarkStack).toEqual([id])
  })

  it('give focus back to the one below when they close', () => {
    const { tree, focus, landmark, update, remove } = createTestTree()
    const first = landmark(ROOT_NODE_ID, dialog('first'))
    const second = landmark(ROOT_NODE_ID, dialog('second'))
    const third = landmark(ROOT_NODE_ID, dialog('third'))
    expect(focus.id).toBe('third')
    // Disabling takes an entry out of the middle of the stack. Focus is not inside `second`, so it
    // stays put until the top dialog goes.
    update(second, { disabled: true })
    expect(tree.bindingLandmarkStack).toEqual([first, third])
    remove(third)
    expect(focus.id).toBe('first')
  })

  it('skip a disabled one on the way back, and ask nobody when a lower one closes', () => {
    const { tree, landmark, group, remove, update } = createTestTree()
    const first = landmark(ROOT_NODE_ID, dialog('first'))
    const container = group(ROOT_NODE_ID)
    const second = landmark(container, dialog('second'))
    const third = landmark(ROOT_NODE_ID, dialog('third'))
    // Hiding a plain group does not touch the stack, which stays [first, second, third]. Removing
    // `third` then passes over `second`, because its parent is hidden, and lands on `first`.
    update(container, { hidden: true })
    expect(remove(third)?.id).toBe('first')

    const fourth = landmark(ROOT_NODE_ID, dialog('fourth'))
    expect(tree.bindingLandmarkStack).toEqual([first, second, fourth])
    // Removal cuts the stack from the removed entry upwards. `first` is at position 0, so the two
    // above it go as well, and since it was not the top, no focus is suggested.
    expect(remove(first)).toBeUndefined()
    expect(tree.bindingLandmarkStack).toEqual([])
  })

  it('stay off the stack while no new focus is wanted, but always leave it', () => {
    const { tree, landmark, update } = createTestTree()
    const id = landmark(ROOT_NODE_ID, { ...dialog('ok'), hidden: true })
    // The third argument turns suggestions off. The push happens only together with a suggestion,
    // so this enabling leaves the stack empty.
    update(id, { hidden: false }, false)
    expect(tree.bindingLandmarkStack).toEqual([])
    // Hiding and showing again gives a fresh change from disabled to enabled; another update of
    // the visible dialog would push nothing.
    update(id, { hidden: true })
    update(id, { hidden: false })
    expect(tree.bindingLandmarkStack).toEqual([id])
    expect(update(id, { hidden: true }, false)).toBeUndefined()
    expect(tree.bindingLandmarkStack).toEqual([])
  })

  it('inside a landmark that becomes enabled take focus', () => {
    const { focus, landmark, update } = createTestTree()
    const outer = landmark(ROOT_NODE_ID, { disabled: true })
    // A dialog under a disabled parent does not count as enabled, so it takes no focus yet.
    // Enabling `outer`, which binds nothing itself, makes the tree search below it for a binding
    // landmark.
    landmark(outer, dialog('inside'))
    expect(focus.id).toBe(ROOT_NODE_ID)
    update(outer, { disabled: false })
    expect(focus.id).toBe('inside')
  })
})

describe('focus that loses its place', () => {
  // The three ways run through different code: removal, a landmark's own disabling, and the
  // disabling of a group that cannot take focus. `inner` names no target, so each must end at
  // `list`.
  it.each(['removed', 'hidden', 'in a hidden group'])('is handed on: %s', (how) => {
    const { focus, landmark, group, item, update, remove } = createTestTree()
    const list = landmark(ROOT_NODE_ID, { delegatesTo: () => 'next' })
    const container = group(list)
    const inner = landmark(container)
    const id = item(inner)
    focus.id = id
    // Starts from an origin other than the expected one, so that the final comparison also proves
    // that the tree marked the move as its own.
    focus.origin = FocusOrigin.FocusInput
    if (how === 'removed') remove(inner)
    else if (how === 'hidden') update(inner, { hidden: true })
    else update(container, { hidden: true })
    expect(focus).toEqual({ id: 'next', origin: FocusOrigin.FocusTreeMutation })
  })

  it('is not the concern of a change elsewhere', () => {
    const { focus, landmark, item, update, remove } = createTestTree()
    const here = item(ROOT_NODE_ID)
    const there = landmark(ROOT_NODE_ID)
    focus.id = here
    expect(update(there, { hidden: true })).toBeUndefined()
    expect(remove(there)).toBeUndefined()
  })
})

describe('a landmark that holds focus', () => {
  it('is asked again when the first item arrives, not for the second', () => {
    const delegatesTo = vi.fn(() => 'item')
    const { focus, landmark, item } = createTestTree()
    const list = landmark(ROOT_NODE_ID, { delegatesTo })
    // Calls made while the list itself was put must not count towards the single call expected
    // below.
    delegatesTo.mockClear()
    focus.id = list
    focus.origin = FocusOrigin.FocusInput
    item(list)
    expect(focus.id).toBe('item')
    // Focus goes back to the list by hand, so only the item already in it differs from the first
    // time. The origin set next also rules out the late-alias rule, which needs focus placed by
    // the tree.
    focus.id = list
    focus.origin = FocusOrigin.FocusInput
    item(list)
    expect(delegatesTo).toHaveBeenCalledOnce()
  })

  // A new key counts whoever placed the focus, while a new alias counts only if the tree did.
  it.each([
    ['its key changes', { landmarkKey: 'tab 2' }, FocusOrigin.FocusInput, true],
    ['its alias changes', { delegateFocusByAlias: 'b' }, FocusOrigin.FocusTreeMutation, true],
    [
      'its alias changes under a player',
      { delegateFocusByAlias: 'b' },
      FocusOrigin.FocusInput,
      false,
    ],
  ])('is asked again: %s', (_, change, origin, isAsked) => {
    const { focus, landmark, item, update } = createTestTree()
    const list = landmark(ROOT_NODE_ID, { delegateFocusByAlias: 'a', delegatesTo: () => 'other' })
    focus.id = item(list)
    focus.origin = origin
    expect(update(list, change)?.id).toBe(isAsked ? 'other' : undefined)
  })

  it('hands it on once nobody expects anything in there any more', () => {
    const { focus, landmark, item, update } = createTestTree()
    const screen = landmark(ROOT_NODE_ID, { delegatesTo: () => 'back' })
    const content = landmark(screen, { delegatesTo: () => 'offer' })
    const menu = landmark(content)
    focus.id = menu
    update(content, { releasesFocusWhenEmpty: true })
    // Neither `menu` nor `content` holds an item, so `content` is passed over and `screen`
    // answers.
    expect(focus.id).toBe('back')

    update(content, { releasesFocusWhenEmpty: false })
    // An item in a sibling of `menu` is enough for `content` to be no longer empty, so now it is
    // the one that answers, although `menu` still has nothing.
    item(landmark(content))
    focus.id = menu
    update(content, { releasesFocusWhenEmpty: true })
    expect(focus.id).toBe('offer')
  })

  it('waits for a named item until the player moves', () => {
    const delegatesTo = vi.fn((): string | undefined => undefined)
    const { focus, landmark, item } = createTestTree()
    const list = landmark(ROOT_NODE_ID, { delegateFocusByAlias: 'late', delegatesTo })
    focus.id = item(list)
    // Until now the list named nothing, so focus stayed on the first item. The item with the
    // awaited alias makes the tree ask again, because focus is inside the list and was not placed
    // by the player.
    delegatesTo.mockReturnValue('late')
    item(list, undefined, { alias: 'late' })
    expect(focus.id).toBe('late')
    delegatesTo.mockClear()
    focus.origin = FocusOrigin.PointerInput
    item(list)
    expect(delegatesTo).not.toHaveBeenCalled()
  })
})
