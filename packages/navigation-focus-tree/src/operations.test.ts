// @vitest-environment jsdom
import { describe, expect, it, vi } from 'vitest'
import { ButtonType } from './buttons'
import { Arrows, ScrollAxis } from './directions'
import { putShortcut } from './mutation'
import {
  click,
  fireHandler,
  fireShortcut,
  notifyAncestorsOfDecedentFocus,
  notifyNodesOfBlurAndFocus,
  wiggleScrollables,
} from './operations'
import { ROOT_NODE_ID } from './root'
import { createTestTree } from './testTree'
import { FocusOrigin, type LandmarkNode } from './types'

it('runs the shortcut that a button reaches, and says whether there was one', () => {
  const { tree, landmark, item } = createTestTree()
  const parent = landmark(ROOT_NODE_ID)
  // The shortcut is put on the parent, so the item reaches it through its ancestor, and being
  // disabled does not prevent that.
  item(parent, undefined, { alias: 'play', disabled: true })
  const callback = vi.fn()
  putShortcut(tree, parent, ButtonType.B, { callback })
  expect(fireShortcut(tree, 'play', ButtonType.B)).toBe(true)
  expect(fireShortcut(tree, 'play', ButtonType.Y)).toBe(false)
  // An alias or id that matches no node answers false rather than throwing.
  expect(fireShortcut(tree, 'unknown', ButtonType.B)).toBe(false)
  expect(fireShortcut(tree, 99, ButtonType.B)).toBe(false)
  expect(callback).toHaveBeenCalledOnce()
})

it('asks only the focused item whether it uses up a direction', () => {
  const { tree, landmark, item } = createTestTree()
  const parent = landmark(ROOT_NODE_ID)
  const id = item(parent, undefined, { onUp: () => true, onDown: () => false })
  expect(fireHandler(tree, id, Arrows.UP)).toBe(true)
  expect(fireHandler(tree, id, Arrows.DOWN)).toBe(false)
  expect(fireHandler(tree, id, Arrows.LEFT)).toBe(false)
  // The item inside would answer true to UP, so false here shows that the question is not handed
  // down to children.
  expect(fireHandler(tree, parent, Arrows.UP)).toBe(false)
})

it('clicks a disabled item too, for the item decides what that does', () => {
  const { tree, item } = createTestTree()
  const id = item(ROOT_NODE_ID, undefined, { disabled: true })
  const callback = vi.fn()
  putShortcut(tree, id, ButtonType.A, { callback })
  click(tree, id)
  // Without an id nothing is clicked, so the count stays at one.
  click(tree, undefined)
  expect(callback).toHaveBeenCalledOnce()
})

it('tells each landmark above which of its own members holds focus', () => {
  const { tree, landmark, group, item } = createTestTree()
  const heard: unknown[] = []
  const onFocusableOfDynastyFocused: LandmarkNode['onFocusableOfDynastyFocused'] = (id) =>
    heard.push(id)
  const outer = landmark(ROOT_NODE_ID, { onFocusableOfDynastyFocused })
  const middle = landmark(group(outer), { onFocusableOfDynastyFocused })
  const inner = landmark(middle, { onFocusableOfDynastyFocused, alias: 'list' })
  item(inner, undefined, { alias: 'play' })
  notifyAncestorsOfDecedentFocus(tree, 'play', FocusOrigin.FocusInput)
  // Heard from the inside out: inner gets the item's alias, middle gets inner's alias, and outer
  // gets the numeric id of middle, which has no alias. The group between outer and middle is
  // passed over.
  expect(heard).toEqual(['play', 'list', middle])
})

it('tells the old node of its blur, then the new one of its focus', () => {
  const { tree, item, remove } = createTestTree()
  const heard: string[] = []
  const listen = (name: string) => ({
    onFocus: () => heard.push(`focus ${name}`),
    onBlur: () => heard.push(`blur ${name}`),
  })
  const a = item(ROOT_NODE_ID, undefined, listen('a'))
  const b = item(ROOT_NODE_ID, undefined, { ...listen('b'), alias: 'b' })
  notifyNodesOfBlurAndFocus(tree, a, 'b')
  // `splice(0)` also empties the list, so the next check sees new events only.
  expect(heard.splice(0)).toEqual(['blur a', 'focus b'])
  // The id and the alias name the same node, so it gets no blur but still hears its focus.
  notifyNodesOfBlurAndFocus(tree, b, 'b')
  expect(heard.splice(0)).toEqual(['focus b'])
  // Once removed, the old node hears no blur, and the new one is told of its focus all the same.
  remove(a)
  notifyNodesOfBlurAndFocus(tree, a, b)
  expect(heard).toEqual(['focus b'])
})

describe('the right stick', () => {
  const setup = (options: Partial<LandmarkNode>) => {
    const test = createTestTree()
    const outer = test.landmark(ROOT_NODE_ID, { scrollAxis: ScrollAxis.HORIZONTAL })
    // The options come last so that a case can override the inner list, while the outer landmark
    // stays horizontal.
    const list = test.landmark(outer, { scrollAxis: ScrollAxis.VERTICAL, ...options })
    const id = test.item(list)
    // The first two axes stay at 1, yet the case at rest expects false, so only x and y count.
    return (x: number, y: number) => wiggleScrollables(test.tree, id, [1, 1, x, y], 20)
  }

  it('scrolls the nearest landmark that scrolls with it', () => {
    const ref = document.createElement('div')
    const wiggle = setup({ shouldScrollWithAnalog: true, ref })
    expect(wiggle(0, 0.5)).toBe('scroll')
    // The deflection of 0.5 times the 20 passed by `setup` gives 10.
    expect(ref.scrollTop).toBe(10)
  })

  // These lists do not scroll with the stick, so the answer is a direction. The landmark's axis
  // picks the coordinate: over the vertical list an x of -1 is ignored and a y of 0 gives 'down',
  // but with that list hidden the horizontal outer landmark turns the same x into 'left'.
  it.each([
    ['at rest', {}, 0, 0, false],
    ['barely down', {}, 0, 0.01, 'down'],
    ['up', {}, 0, -0.3, 'up'],
    ['sideways over a vertical list', {}, -1, 0, 'down'],
    ['left over a hidden list in a row', { hidden: true }, -1, 0, 'left'],
  ] as const)('%s', (_, options, x, y, expected) => {
    expect(setup(options)(x, y)).toBe(expected)
  })
})
